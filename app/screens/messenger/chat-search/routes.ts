import type { AreaRoutes, RouteEntry } from '../../../navigation/routeTypes';

/** These screens have a search field in place of the header. */
const withoutHeader = (load: RouteEntry['load']): RouteEntry => ({ load, header: { headerShown: false } });

export const routes: AreaRoutes = {
  ChatStack: {
    SearchContactGroupScreen: withoutHeader(() => require('./SearchContactGroupScreen').SearchContactGroupScreen),
    MoreFriendsScreen: withoutHeader(() => require('./MoreFriendsScreen').MoreFriendsScreen),
    MoreGroupsScreen: withoutHeader(() => require('./MoreGroupsScreen').MoreGroupsScreen),
    MoreChatHistoryScreen: withoutHeader(() => require('./MoreChatHistoryScreen').MoreChatHistoryScreen),
    ChatHistoryDetailScreen: withoutHeader(() => require('./ChatHistoryDetailScreen').ChatHistoryDetailScreen),
    ChatHistoryConTextScreen: { load: () => require('./ChatHistoryConTextScreen').ChatHistoryConTextScreen },
    SearchChatHistoryScreen: { load: () => require('./SearchChatHistoryScreen').SearchChatHistoryScreen, header: { title: '聊天记录' } },
    SelectSendPersonScreen: { load: () => require('./SelectSendPersonScreen').SelectSendPersonScreen, header: { title: '选择发送人' } },
    SearchChatHistoryImgScreen: {
      load: () => require('./SearchChatHistoryImgScreen').SearchChatHistoryImgScreen,
      header: { title: '图片及视频' },
    },
    SearchChatHistoryFileScreen: {
      load: () => require('./SearchChatHistoryFileScreen').SearchChatHistoryFileScreen,
      header: { title: '文件' },
    },
  },
};
