import type { AreaRoutes, RouteEntry } from '../../../navigation/routeTypes';

const list: RouteEntry = { load: () => require('./AuditListScreen').AuditListScreen, header: { title: null } };

export const routes: AreaRoutes = {
  WorkBenchStack: {
    MyPending: list,
    MyApproved: list,
    MyApplication: list,
    CcMe: list,
    ShareMe: list,
    FilterScreen: { load: () => require('./FilterScreen').FilterScreen, header: { title: '筛选' } },
  },
  MainStack: {
    AuditDetailScreen: {
      load: () => require('./AuditDetailScreen').AuditDetailScreen,
      header: ({ route }) => ({ title: route.params?.pageTitle || '表单详情' }),
    },
    AuditOpinionScreen: { load: () => require('./AuditOpinionScreen').AuditOpinionScreen },
  },
};
