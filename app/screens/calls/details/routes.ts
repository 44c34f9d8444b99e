import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    CallRecodeVisitForm: { load: () => require('./CallRecodeVisitForm').CallRecodeVisitForm, header: { title: '通话详情' } },
    CallRecodeForm: { load: () => require('./CallRecodeForm').CallRecodeForm, header: { title: '编辑通话内容' } },
    CallDetailsScreen: { load: () => require('./CallDetailsScreen').CallDetailsScreen, header: { title: '通话详情' } },
  },
};
