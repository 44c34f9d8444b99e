import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    MyTaskListScreen: { load: () => require('./MyTaskListScreen').MyTaskListScreen, header: { headerShown: false } },
    TaskSearchScreen: { load: () => require('./TaskSearchScreen').TaskSearchScreen, header: { title: '搜索' } },
    TaskFilterScreen: { load: () => require('./TaskFilterScreen').TaskFilterScreen, header: { title: '筛选' } },
  },
};
