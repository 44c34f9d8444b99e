import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuStatisticsTopTab: { load: () => require('./StuStatisticsTopTab').StuStatisticsTopTab, header: { title: '学员统计' } },
  },
};
