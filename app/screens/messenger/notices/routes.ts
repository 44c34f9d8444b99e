import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  ChatStack: {
    GroupNotificationScreen: {
      load: () => require('./GroupNotificationScreen').GroupNotificationScreen,
      header: { title: '群公告' },
    },
    GroupNotificationEditScreen: { load: () => require('./GroupNotificationEditScreen').GroupNotificationEditScreen },
    GroupNotificationDetailScreen: {
      load: () => require('./GroupNotificationDetailScreen').GroupNotificationDetailScreen,
      header: { title: '群公告' },
    },
  },
};
