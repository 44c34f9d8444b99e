import type { AreaRoutes } from '../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    AuditDetailScreen: {
      load: () => require('./AuditDetailScreen').AuditDetailScreen,
      header: ({ route }) => ({ title: (route.params as { pageTitle?: string } | undefined)?.pageTitle || '表单详情' }),
    },
  },
};
