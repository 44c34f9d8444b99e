import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuListTopTab: { load: () => require('./StuListTopTab').StuListTopTab, header: { title: '我的学员' } },
    MyStuFilterScreen: { load: () => require('./MyStuFilterScreen').MyStuFilterScreen, header: { title: '筛选' } },
  },
};
