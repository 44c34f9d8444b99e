import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    ChatHomeScreen: { load: () => require('./ChatHomeScreen').ChatHomeScreen, header: { title: '消息' } },
    ChatScreen: { load: () => require('./ChatScreen').ChatScreen, header: { headerTitleStyle: { fontSize: 15, fontWeight: 'bold' } } },
    SelectMentionFriendScreen: {
      load: () => require('./SelectMentionFriendScreen').SelectMentionFriendScreen,
      header: { title: '选择提醒的人' },
    },
  },
};
