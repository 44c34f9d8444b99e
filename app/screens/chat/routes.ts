import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    ChatHomeScreen: { load: () => require('./ChatHomeScreen').ChatHomeScreen, header: { title: '消息' } },
  },
};
