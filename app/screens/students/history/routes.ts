import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuOperationHistoryScreen: {
      load: () => require('./StuOperationHistoryScreen').StuOperationHistoryScreen,
      header: { title: '历史记录' },
    },
    StuOperationHistoryFilterScreen: {
      load: () => require('./StuOperationHistoryFilterScreen').StuOperationHistoryFilterScreen,
      header: { title: '历史记录筛选' },
    },
  },
};
