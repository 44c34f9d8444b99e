import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    CallListScreen: { load: () => require('./CallListScreen').CallListScreen, header: { title: '通话管理' } },
    CallFilterScreen: { load: () => require('./CallFilterScreen').CallFilterScreen, header: { title: '筛选' } },
    SelectParentsScreen: { load: () => require('./SelectParentsScreen').SelectParentsScreen, header: { title: '选择家长' } },
    SelectDurationScreen: { load: () => require('./SelectDurationScreen').SelectDurationScreen, header: { title: '选择时长' } },
    SelectTimeScreen: { load: () => require('./SelectTimeScreen').SelectTimeScreen, header: { title: '选择时间' } },
  },
};
