import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuLibTopTab: { load: () => require('./StuLibTopTab').StuLibTopTab, header: { title: '学员库' } },
    StuLibFilterScreen: { load: () => require('./StuLibFilterScreen').StuLibFilterScreen, header: { title: '筛选' } },
    SelectedStuScreen: { load: () => require('./SelectedStuScreen').SelectedStuScreen, header: { title: '已选学员' } },
  },
};
