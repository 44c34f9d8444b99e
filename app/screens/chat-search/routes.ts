import type { AreaRoutes, RouteEntry } from '../../navigation/routeTypes';

/** Their search field stands where others have their header. */
const withoutHeader = (load: RouteEntry['load']): RouteEntry => ({ load, header: { headerShown: false } });

export const routes: AreaRoutes = {
  ChatStack: {
    SearchContactGroupScreen: withoutHeader(() => require('./SearchContactGroupScreen').SearchContactGroupScreen),
    MoreFriendsScreen: withoutHeader(() => require('./MoreFriendsScreen').MoreFriendsScreen),
    MoreGroupsScreen: withoutHeader(() => require('./MoreGroupsScreen').MoreGroupsScreen),
    MoreChatHistoryScreen: withoutHeader(() => require('./MoreChatHistoryScreen').MoreChatHistoryScreen),
    ChatHistoryDetailScreen: withoutHeader(() => require('./ChatHistoryDetailScreen').ChatHistoryDetailScreen),
    ChatHistoryConTextScreen: { load: () => require('./ChatHistoryConTextScreen').ChatHistoryConTextScreen },
  },
};
