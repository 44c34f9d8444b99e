import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    VisitManageScreen: import('./reception/VisitManageScreen').VisitManageScreen;
    ConfirmVisitScreen: import('./reception/ConfirmVisitScreen').ConfirmVisitScreen;
    VisitManageFilterScreen: import('./filters/VisitManageFilterScreen').VisitManageFilterScreen;
    VisitFilterScreen: import('./filters/VisitFilterScreen').VisitFilterScreen;
    MyVisitScreen: import('./mine/MyVisitScreen').MyVisitScreen;
    AddVisitApntScreen: import('./forms/AddVisitApntScreen').AddVisitApntScreen;
    UpdateVisitApntScreen: import('./forms/UpdateVisitApntScreen').UpdateVisitApntScreen;
    MyVisitParentSelectScreen: import('./pickers/MyVisitParentSelectScreen').MyVisitParentSelectScreen;
    MyVisitStuSelectScreen: import('./pickers/MyVisitStuSelectScreen').MyVisitStuSelectScreen;
    MyVisitChanelSelectScreen: import('./pickers/MyVisitChanelSelectScreen').MyVisitChanelSelectScreen;
    MyVisitAccompanyTypeSelectScreen: import('./pickers/MyVisitAccompanyTypeSelectScreen').MyVisitAccompanyTypeSelectScreen;
    VisitPurposeSelectScreen: import('./pickers/VisitPurposeSelectScreen').VisitPurposeSelectScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    WorkBenchStack: {
      VisitManageScreen: { load: () => require('./reception/VisitManageScreen').VisitManageScreen, header: { title: '到访管理' } },
      AddVisitScreen: { load: () => require('./reception/AddVisitScreen').AddVisitScreen, header: { title: '添加到访' } },
      ConfirmVisitScreen: { load: () => require('./reception/ConfirmVisitScreen').ConfirmVisitScreen, header: { title: '确认到访' } },
    },
    MainStack: {
      VisitManageFilterScreen: { load: () => require('./filters/VisitManageFilterScreen').VisitManageFilterScreen },
      VisitFilterScreen: { load: () => require('./filters/VisitFilterScreen').VisitFilterScreen },
      MyVisitScreen: { load: () => require('./mine/MyVisitScreen').MyVisitScreen, header: { title: '我的到访' } },
    },
  },
  {
    MainStack: {
      AddVisitApntScreen: { load: () => require('./forms/AddVisitApntScreen').AddVisitApntScreen, header: { title: '添加预约到访' } },
      UpdateVisitApntScreen: {
        load: () => require('./forms/UpdateVisitApntScreen').UpdateVisitApntScreen,
        header: { title: '修改预约到访' },
      },
    },
  },
  {
    MainStack: {
      MyVisitParentSelectScreen: {
        load: () => require('./pickers/MyVisitParentSelectScreen').MyVisitParentSelectScreen,
        header: { title: '选择家长' },
      },
      MyVisitStuSelectScreen: {
        load: () => require('./pickers/MyVisitStuSelectScreen').MyVisitStuSelectScreen,
        header: { title: '选择学员' },
      },
      MyVisitChanelSelectScreen: {
        load: () => require('./pickers/MyVisitChanelSelectScreen').MyVisitChanelSelectScreen,
        header: { title: '选择渠道' },
      },
      MyVisitAccompanyTypeSelectScreen: {
        load: () => require('./pickers/MyVisitAccompanyTypeSelectScreen').MyVisitAccompanyTypeSelectScreen,
        header: { title: '选择随行人员类型' },
      },
      VisitPurposeSelectScreen: {
        load: () => require('./pickers/VisitPurposeSelectScreen').VisitPurposeSelectScreen,
        header: { title: '选择到访目的' },
      },
    },
  },
];
