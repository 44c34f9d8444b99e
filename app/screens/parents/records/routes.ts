import type { AreaRoutes } from '../../../navigation/routeTypes';

const filter = { title: '筛选' };
const detail = { title: '详情' };

export const routes: AreaRoutes = {
  MainStack: {
    ParentDetailFollowRecordListScreen: {
      load: () => require('./ParentDetailFollowRecordListScreen').ParentDetailFollowRecordListScreen,
      header: { title: null },
    },
    ParentOrderListScreen: { load: () => require('./ParentOrderListScreen').ParentOrderListScreen, header: { title: '订单记录' } },
    ParentOrderFilterScreen: { load: () => require('./ParentOrderFilterScreen').ParentOrderFilterScreen, header: filter },
    ParentVisitListScreen: { load: () => require('./ParentVisitListScreen').ParentVisitListScreen, header: { title: '到访记录' } },
    ParentVisitFilterScreen: { load: () => require('./ParentVisitFilterScreen').ParentVisitFilterScreen, header: filter },
    ParentVisitDetailScreen: { load: () => require('./ParentVisitDetailScreen').ParentVisitDetailScreen, header: detail },
    ParentApntRecordScreen: { load: () => require('./ParentApntRecordScreen').ParentApntRecordScreen, header: { title: '预约记录' } },
    ParentApntFilterScreen: { load: () => require('./ParentApntFilterScreen').ParentApntFilterScreen, header: filter },
    ParentApntDetailScreen: { load: () => require('./ParentApntDetailScreen').ParentApntDetailScreen, header: detail },
  },
};
