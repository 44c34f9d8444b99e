import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    CallRecordListScreen: { load: () => require('./CallRecordListScreen').CallRecordListScreen, header: { title: '通话记录' } },
    FilterDateScreen: { load: () => require('./FilterDateScreen').FilterDateScreen, header: { title: '通话筛选' } },
  },
};
