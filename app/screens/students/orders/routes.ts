import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuOrderListScreen: { load: () => require('./StuOrderListScreen').StuOrderListScreen, header: { title: null } },
    MyStuOrderFilterScreen: { load: () => require('../../../crm/SubmitDaysScreen').SubmitDaysScreen, header: { title: '筛选' } },
  },
};
