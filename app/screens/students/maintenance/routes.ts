import type { AreaRoutes } from '../../../navigation/routeTypes';

export const routes: AreaRoutes = {
  MainStack: {
    StuMaintainRecordScreen: { load: () => require('./StuMaintainRecordScreen').StuMaintainRecordScreen, header: { title: '维护记录' } },
    StuMaintainRecordFilterScreen: {
      load: () => require('./StuMaintainRecordFilterScreen').StuMaintainRecordFilterScreen,
      header: { title: '维护记录筛选' },
    },
    StuMaintainRecordAddScreen: {
      load: () => require('./StuMaintainRecordAddScreen').StuMaintainRecordAddScreen,
      header: { title: '添加维护记录' },
    },
    StuMaintainMeetRecordDetailScreen: {
      load: () => require('./StuMaintainMeetRecordDetailScreen').StuMaintainMeetRecordDetailScreen,
      header: { title: null },
    },
  },
};
