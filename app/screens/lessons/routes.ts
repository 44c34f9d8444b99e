import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    AttendClassLeaveDetailScreen: { params: { id: string } };
    EndClassDetailScreen: { params: { id: string } };
    NotEndClassDetailScreen: { params: { id: string } };
    DailyScheduleListScreen: import('./day/DailyScheduleListScreen').DailyScheduleListScreen;
    ClassDetailScreen: import('./detail/ClassDetailScreen').ClassDetailScreen;
    AttendClassLeaveScreen: import('./leave/AttendClassLeaveScreen').AttendClassLeaveScreen;
    ClassStudentDetailScreen: import('./roll-call/ClassStudentDetailScreen').ClassStudentDetailScreen;
    StudentSignDetailScreen: import('./roll-call/StudentSignDetailScreen').StudentSignDetailScreen;
    ChangeStuStatusScreen: import('./roll-call/ChangeStuStatusScreen').ChangeStuStatusScreen;
    ExceptionSpecificationScreen: import('./exceptions/ExceptionSpecificationScreen').ExceptionSpecificationScreen;
    AbnormalRecordFilterScreen: import('./../../crm/SubmitDaysScreen').SubmitDaysScreen;
    HandoutRecordScreen: import('./handouts/HandoutRecordScreen').HandoutRecordScreen;
    ModifyHandoutReasonScreen: import('./handouts/ModifyHandoutReasonScreen').ModifyHandoutReasonScreen;
    LibraryScreen: import('./library/LibraryScreen').LibraryScreen;
    LibraryFilterScreen: import('./library/LibraryFilterScreens').LibraryFilterScreen;
    PersonalLibraryScreen: import('./library/PersonalLibraryScreen').PersonalLibraryScreen;
    PersonalLibraryFilterScreen: import('./library/LibraryFilterScreens').PersonalLibraryFilterScreen;
  }
}

const held: AreaRoutes = {
  MainStack: {
    DailyScheduleListScreen: { load: () => require('./day/DailyScheduleListScreen').DailyScheduleListScreen },
    ClassDetailScreen: { load: () => require('./detail/ClassDetailScreen').ClassDetailScreen, header: { title: '课程详情' } },
    AttendClassLeaveScreen: { load: () => require('./leave/AttendClassLeaveScreen').AttendClassLeaveScreen, header: { title: '请假' } },
  },
};

const rollCall: AreaRoutes = {
  MainStack: {
    ClassStudentDetailScreen: {
      load: () => require('./roll-call/ClassStudentDetailScreen').ClassStudentDetailScreen,
      header: ({ route }) => ({ title: route.params!.classData.studentGroupName }),
    },
    StudentSignDetailScreen: {
      load: () => require('./roll-call/StudentSignDetailScreen').StudentSignDetailScreen,
      header: { title: '学员详情' },
    },
    ChangeStuStatusScreen: {
      load: () => require('./roll-call/ChangeStuStatusScreen').ChangeStuStatusScreen,
      header: { title: '修改学员出勤状态' },
    },
    StuListScreen: { load: () => require('./faces/StuListScreen').StuListScreen, header: { title: '人脸采集' } },
  },
};

const exceptions: AreaRoutes = {
  MainStack: {
    ExceptionSpecificationScreen: {
      load: () => require('./exceptions/ExceptionSpecificationScreen').ExceptionSpecificationScreen,
      header: { title: '异常说明' },
    },
    AbnormalRecordsTopTab: {
      load: () => require('./exceptions/AbnormalRecordsTopTab').AbnormalRecordsTopTab,
      header: { title: '异常记录' },
    },
    AbnormalRecordFilterScreen: {
      load: () => require('../../crm/SubmitDaysScreen').SubmitDaysScreen,
      header: { title: '筛选' },
    },
    AttendClassLeaveDetailScreen: {
      load: () => require('./exceptions/RecordDetailScreens').AttendClassLeaveDetailScreen,
      header: { title: '请假' },
    },
    EndClassDetailScreen: { load: () => require('./exceptions/RecordDetailScreens').EndClassDetailScreen, header: { title: '消课' } },
    NotEndClassDetailScreen: {
      load: () => require('./exceptions/RecordDetailScreens').NotEndClassDetailScreen,
      header: { title: '未消课' },
    },
  },
};

const handouts: AreaRoutes = {
  MainStack: {
    HandoutRecordScreen: { load: () => require('./handouts/HandoutRecordScreen').HandoutRecordScreen, header: { title: '讲义记录' } },
    ModifyHandoutReasonScreen: {
      load: () => require('./handouts/ModifyHandoutReasonScreen').ModifyHandoutReasonScreen,
      header: { title: '更换讲义' },
    },
    LibraryScreen: { load: () => require('./library/LibraryScreen').LibraryScreen, header: { title: '资料库' } },
    LibraryFilterScreen: { load: () => require('./library/LibraryFilterScreens').LibraryFilterScreen, header: { title: '筛选条件' } },
    PersonalLibraryScreen: { load: () => require('./library/PersonalLibraryScreen').PersonalLibraryScreen, header: { title: '个人库' } },
    PersonalLibraryFilterScreen: {
      load: () => require('./library/LibraryFilterScreens').PersonalLibraryFilterScreen,
      header: { title: '筛选' },
    },
  },
};

export const routes: AreaRoutes[] = [held, rollCall, exceptions, handouts];
