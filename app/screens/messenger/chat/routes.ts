import type { AreaRoutes, RouteEntry } from '../../../navigation/routeTypes';

const chatHome: RouteEntry = { load: () => require('./ChatHomeScreen').ChatHomeScreen, header: { title: '消息' } };

export const routes: AreaRoutes = {
  ChatStack: {
    ChatHomeScreen: chatHome,
    ChatScreen: {
      load: () => require('./ChatScreen').ChatScreen,
      header: { headerTitleStyle: { fontSize: 15, fontWeight: 'bold' }, headerTitleContainerStyle: { paddingHorizontal: 0 } },
    },
    SelectMentionFriendScreen: {
      load: () => require('./SelectMentionFriendScreen').SelectMentionFriendScreen,
      header: { title: '选择提醒的人' },
    },
  },
  ContactsStack: { ChatHomeScreen: chatHome },
};
