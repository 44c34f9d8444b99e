import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    CallRecodeVisitForm: import('./details/CallRecodeVisitForm').CallRecodeVisitForm;
    CallRecodeForm: import('./details/CallRecodeForm').CallRecodeForm;
    CallDetailsScreen: import('./details/CallDetailsScreen').CallDetailsScreen;
    CallFilterScreen: import('./management/CallFilterScreen').CallFilterScreen;
    SelectParentsScreen: import('./management/SelectParentsScreen').SelectParentsScreen;
    SelectDurationScreen: import('./management/SelectDurationScreen').SelectDurationScreen;
    SelectTimeScreen: import('./management/SelectTimeScreen').SelectTimeScreen;
    CallRecordListScreen: import('./records/CallRecordListScreen').CallRecordListScreen;
    FilterDateScreen: import('./records/FilterDateScreen').FilterDateScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    MainStack: {
      CallRecodeVisitForm: { load: () => require('./details/CallRecodeVisitForm').CallRecodeVisitForm, header: { title: '通话详情' } },
      CallRecodeForm: { load: () => require('./details/CallRecodeForm').CallRecodeForm, header: { title: '编辑通话内容' } },
      CallDetailsScreen: { load: () => require('./details/CallDetailsScreen').CallDetailsScreen, header: { title: '通话详情' } },

      CallListScreen: { load: () => require('./management/CallListScreen').CallListScreen, header: { title: '通话管理' } },
      CallFilterScreen: { load: () => require('./management/CallFilterScreen').CallFilterScreen, header: { title: '筛选' } },
      SelectParentsScreen: { load: () => require('./management/SelectParentsScreen').SelectParentsScreen, header: { title: '选择家长' } },
      SelectDurationScreen: {
        load: () => require('./management/SelectDurationScreen').SelectDurationScreen,
        header: { title: '选择时长' },
      },
      SelectTimeScreen: { load: () => require('./management/SelectTimeScreen').SelectTimeScreen, header: { title: '选择时间' } },

      CallRecordListScreen: { load: () => require('./records/CallRecordListScreen').CallRecordListScreen, header: { title: '通话记录' } },
      FilterDateScreen: { load: () => require('./records/FilterDateScreen').FilterDateScreen, header: { title: '通话筛选' } },
    },
  },
];
