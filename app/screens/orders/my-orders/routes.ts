import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  WorkBenchStack: {
    MyOrderScreen: { load: () => require('./MyOrderScreen').MyOrderScreen, header: { title: '学员订单' } },
    MyOrderFilterScreen: { load: () => require('./MyOrderFilterScreen').MyOrderFilterScreen, header: { title: '筛选' } },
  },
};
