import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    StuDetailScreen: import('./detail/StuDetailScreen').StuDetailScreen;
    HelpStuGroupDetailScreen: import('./detail/HelpStuGroupDetailScreen').HelpStuGroupDetailScreen;
    StuEditInfoScreen: import('./editing/StuEditInfoScreen').StuEditInfoScreen;
    StuAddFamilyMemberScreen: import('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen;
    StuEditFamilyMemberScreen: import('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen;
    StuOperationHistoryScreen: import('./history/StuOperationHistoryScreen').StuOperationHistoryScreen;
    StuOperationHistoryFilterScreen: import('./history/StuOperationHistoryFilterScreen').StuOperationHistoryFilterScreen;
    StuLibFilterScreen: import('./library/StuLibFilterScreen').StuLibFilterScreen;
    SelectedStuScreen: import('./library/SelectedStuScreen').SelectedStuScreen;
    StuMaintainRecordScreen: import('./maintenance/StuMaintainRecordScreen').StuMaintainRecordScreen;
    StuMaintainRecordFilterScreen: import('./maintenance/StuMaintainRecordFilterScreen').StuMaintainRecordFilterScreen;
    StuMaintainRecordAddScreen: import('./maintenance/StuMaintainRecordAddScreen').StuMaintainRecordAddScreen;
    StuMaintainMeetRecordDetailScreen: import('./maintenance/StuMaintainMeetRecordDetailScreen').StuMaintainMeetRecordDetailScreen;
    StuOrderListScreen: import('./orders/StuOrderListScreen').StuOrderListScreen;
    MyStuOrderFilterScreen: import('./../../crm/SubmitDaysScreen').SubmitDaysScreen;
    MyStuFilterScreen: import('./own/MyStuFilterScreen').MyStuFilterScreen;
    MyStuScoreListScreen: import('./scores/student/MyStuScoreListScreen').MyStuScoreListScreen;
    MyStuScoreFilterScreen: import('./scores/student/MyStuScoreFilterScreen').MyStuScoreFilterScreen;
    MyStuScoreAddScreen: import('./scores/student/MyStuScoreAddScreen').MyStuScoreAddScreen;
    MyStuScoreDetailScreen: import('./scores/student/MyStuScoreDetailScreen').MyStuScoreDetailScreen;
    MyStuScoreSelectSubScreen: import('./scores/MyStuScoreSelectSubScreen').MyStuScoreSelectSubScreen;
    ScoreEditScreen: import('./scores/ScoreEditScreen').ScoreEditScreen;
    ScoreSelectStuScreen: import('./scores/ScoreSelectStuScreen').ScoreSelectStuScreen;
    ScoreFilterScreen: import('./scores/ScoreFilterScreen').ScoreFilterScreen;
    ScoreDetailScreen: import('./scores/ScoreDetailScreen').ScoreDetailScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    WorkBenchStack: {
      ScoreListScreen: { load: () => require('./scores/ScoreListScreen').ScoreListScreen, header: { title: '成绩表' } },
      ScoreAddScreen: { load: () => require('./scores/ScoreAddScreen').ScoreAddScreen, header: { title: '添加成绩' } },
      ScoreEditScreen: { load: () => require('./scores/ScoreEditScreen').ScoreEditScreen, header: { title: '编辑成绩' } },
      ScoreSelectStuScreen: { load: () => require('./scores/ScoreSelectStuScreen').ScoreSelectStuScreen, header: { title: '选择学员' } },
      ScoreFilterScreen: { load: () => require('./scores/ScoreFilterScreen').ScoreFilterScreen, header: { title: '筛选' } },
      ScoreDetailScreen: { load: () => require('./scores/ScoreDetailScreen').ScoreDetailScreen, header: { title: '成绩详情' } },
    },
    MainStack: {
      StuDetailScreen: {
        load: () => require('./detail/StuDetailScreen').StuDetailScreen,
        header: ({ route }) => ({ title: route.params?.title || '学员详情' }),
      },
      HelpStuGroupDetailScreen: {
        load: () => require('./detail/HelpStuGroupDetailScreen').HelpStuGroupDetailScreen,
        header: { title: '助学团成员' },
      },

      StuEditInfoScreen: { load: () => require('./editing/StuEditInfoScreen').StuEditInfoScreen, header: { title: '修改学员基本信息' } },
      StuAddFamilyMemberScreen: {
        load: () => require('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen,
        header: { title: '添加其他联系人' },
      },
      StuEditFamilyMemberScreen: {
        load: () => require('./editing/StuFamilyMemberScreen').StuFamilyMemberScreen,
        header: { title: '修改其他联系人' },
      },

      StuOperationHistoryScreen: {
        load: () => require('./history/StuOperationHistoryScreen').StuOperationHistoryScreen,
        header: { title: '历史记录' },
      },
      StuOperationHistoryFilterScreen: {
        load: () => require('./history/StuOperationHistoryFilterScreen').StuOperationHistoryFilterScreen,
        header: { title: '历史记录筛选' },
      },

      StuLibTopTab: { load: () => require('./library/StuLibTopTab').StuLibTopTab, header: { title: '学员库' } },
      StuLibFilterScreen: { load: () => require('./library/StuLibFilterScreen').StuLibFilterScreen, header: { title: '筛选' } },
      SelectedStuScreen: { load: () => require('./library/SelectedStuScreen').SelectedStuScreen, header: { title: '已选学员' } },

      StuMaintainRecordScreen: {
        load: () => require('./maintenance/StuMaintainRecordScreen').StuMaintainRecordScreen,
        header: { title: '维护记录' },
      },
      StuMaintainRecordFilterScreen: {
        load: () => require('./maintenance/StuMaintainRecordFilterScreen').StuMaintainRecordFilterScreen,
        header: { title: '维护记录筛选' },
      },
      StuMaintainRecordAddScreen: {
        load: () => require('./maintenance/StuMaintainRecordAddScreen').StuMaintainRecordAddScreen,
        header: { title: '添加维护记录' },
      },
      StuMaintainMeetRecordDetailScreen: {
        load: () => require('./maintenance/StuMaintainMeetRecordDetailScreen').StuMaintainMeetRecordDetailScreen,
        header: { title: null },
      },

      StuOrderListScreen: { load: () => require('./orders/StuOrderListScreen').StuOrderListScreen, header: { title: null } },
      MyStuOrderFilterScreen: { load: () => require('../../crm/SubmitDaysScreen').SubmitDaysScreen, header: { title: '筛选' } },

      StuListTopTab: { load: () => require('./own/StuListTopTab').StuListTopTab, header: { title: '我的学员' } },
      MyStuFilterScreen: { load: () => require('./own/MyStuFilterScreen').MyStuFilterScreen, header: { title: '筛选' } },

      MyStuScoreListScreen: { load: () => require('./scores/student/MyStuScoreListScreen').MyStuScoreListScreen },
      MyStuScoreFilterScreen: {
        load: () => require('./scores/student/MyStuScoreFilterScreen').MyStuScoreFilterScreen,
        header: { title: '筛选' },
      },
      MyStuScoreAddScreen: {
        load: () => require('./scores/student/MyStuScoreAddScreen').MyStuScoreAddScreen,
        header: { title: '添加成绩' },
      },
      MyStuScoreDetailScreen: {
        load: () => require('./scores/student/MyStuScoreDetailScreen').MyStuScoreDetailScreen,
        header: { title: '成绩详情' },
      },
      MyStuScoreSelectSubScreen: {
        load: () => require('./scores/MyStuScoreSelectSubScreen').MyStuScoreSelectSubScreen,
        header: { title: '选择科目' },
      },

      StuStatisticsTopTab: { load: () => require('./statistics/StuStatisticsTopTab').StuStatisticsTopTab, header: { title: '学员统计' } },
    },
  },
];
