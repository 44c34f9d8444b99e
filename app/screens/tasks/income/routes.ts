import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MineStack: {
    MyIncomeScreen: { load: () => require('./MyIncomeScreen').MyIncomeScreen, header: { headerShown: false } },
    MyIncomeFilterScreen: { load: () => require('./MyIncomeFilterScreen').MyIncomeFilterScreen, header: { title: '筛选' } },
  },
};
