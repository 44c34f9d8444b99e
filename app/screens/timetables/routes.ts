import type { AreaRoutes } from '../../navigation/routeTypes';
import { titled } from '../../navigation/stackOptions';

declare module '../../services/RouteNames' {
  interface Screens {
    PreScheduleEditScreen: import('./rules/PreScheduleEditScreen').PreScheduleEditScreen;
    PreScheduleBatchAddScreen: import('./rules/PreScheduleBatchAddScreen').PreScheduleBatchAddScreen;
    PreScheduleBatchDelScreen: import('./rules/PreScheduleBatchDelScreen').PreScheduleBatchDelScreen;
    ScheduleClassFilterScreen: import('./scheduling/ScheduleClassFilterScreen').ScheduleClassFilterScreen;
    ScheduleClassScreen: import('./scheduling/ScheduleClassScreen').ScheduleClassScreen;
    BatchScheduleClassScreen: import('./scheduling/BatchScheduleClassScreen').BatchScheduleClassScreen;
    BatchDeleteClassScreen: import('./scheduling/BatchDeleteClassScreen').BatchDeleteClassScreen;
    StuScheduleScreen: import('./inquiry/StuScheduleScreen').StuScheduleScreen;
    ScheduleInquireHomeScreen: import('./inquiry/ScheduleInquireHomeScreen').ScheduleInquireHomeScreen;
    TeacherScheduleScreen: import('./inquiry/TeacherScheduleScreen').TeacherScheduleScreen;
    StuPickerScreen: import('./inquiry/StuPickerScreen').StuPickerScreen;
    SchoolScheduleScreen: import('./inquiry/SchoolScheduleScreen').SchoolScheduleScreen;
    SchoolScheduleFilterScreen: import('./inquiry/SchoolScheduleFilterScreen').SchoolScheduleFilterScreen;
    SchoolScheduleSearchScreen: import('./inquiry/SchoolScheduleSearchScreen').SchoolScheduleSearchScreen;
    ScheduleClassStuScreen: import('./people/ScheduleClassStuScreen').ScheduleClassStuScreen;
    ScheduleClassDetailScreen: import('./people/ScheduleClassDetailScreen').ScheduleClassDetailScreen;
    TeacherGroupDetailScreen: import('./people/TeacherGroupDetailScreen').TeacherGroupDetailScreen;
  }
}

const rules: AreaRoutes = {
  WorkBenchStack: {
    PreScheduleScreen: { load: () => require('./rules/PreScheduleScreen').PreScheduleScreen, header: { title: '预排设置' } },
    MyPreScheduleScreen: { load: () => require('./rules/MyPreScheduleScreen').MyPreScheduleScreen, header: { title: '我的预排设置' } },
    PreScheduleEditScreen: {
      load: () => require('./rules/PreScheduleEditScreen').PreScheduleEditScreen,
      header: { title: '设置课表时段' },
    },
    PreScheduleBatchAddScreen: {
      load: () => require('./rules/PreScheduleBatchAddScreen').PreScheduleBatchAddScreen,
      header: { title: '批量设置' },
    },
    PreScheduleBatchDelScreen: {
      load: () => require('./rules/PreScheduleBatchDelScreen').PreScheduleBatchDelScreen,
      header: { title: '批量删除' },
    },
  },
};

const scheduling: AreaRoutes = {
  MainStack: {
    ScheduleClassListScreen: {
      load: () => require('./scheduling/ScheduleClassListScreen').ScheduleClassListScreen,
      header: { title: '班组列表' },
    },
    ScheduleClassFilterScreen: {
      load: () => require('./scheduling/ScheduleClassFilterScreen').ScheduleClassFilterScreen,
      header: { title: '筛选' },
    },
    ScheduleClassScreen: {
      load: () => require('./scheduling/ScheduleClassScreen').ScheduleClassScreen,
      header: { headerShown: false },
    },
    BatchScheduleClassScreen: {
      load: () => require('./scheduling/BatchScheduleClassScreen').BatchScheduleClassScreen,
      header: { title: '批量排课' },
    },
    BatchDeleteClassScreen: {
      load: () => require('./scheduling/BatchDeleteClassScreen').BatchDeleteClassScreen,
      header: { title: '批量删课' },
    },
  },
};

const inquiry: AreaRoutes = {
  MainStack: {
    StuScheduleScreen: { load: () => require('./inquiry/StuScheduleScreen').StuScheduleScreen, header: titled('学员课表') },
  },
  WorkBenchStack: {
    ScheduleInquireHomeScreen: {
      load: () => require('./inquiry/ScheduleInquireHomeScreen').ScheduleInquireHomeScreen,
      header: { title: '课表查询' },
    },
    TeacherScheduleScreen: { load: () => require('./inquiry/TeacherScheduleScreen').TeacherScheduleScreen, header: titled('教师课表') },
    StuPickerScreen: { load: () => require('./inquiry/StuPickerScreen').StuPickerScreen, header: { title: '选择学员' } },
    SchoolScheduleScreen: { load: () => require('./inquiry/SchoolScheduleScreen').SchoolScheduleScreen, header: { title: '校区课表' } },
    SchoolScheduleFilterScreen: {
      load: () => require('./inquiry/SchoolScheduleFilterScreen').SchoolScheduleFilterScreen,
      header: { title: '筛选' },
    },
    SchoolScheduleSearchScreen: {
      load: () => require('./inquiry/SchoolScheduleSearchScreen').SchoolScheduleSearchScreen,
      header: { title: '搜索' },
    },
  },
};

const people: AreaRoutes = {
  MainStack: {
    ScheduleClassStuScreen: {
      load: () => require('./people/ScheduleClassStuScreen').ScheduleClassStuScreen,
      header: ({ route }) => ({ title: route.params!.classData.name }),
    },
    ScheduleClassDetailScreen: {
      load: () => require('./people/ScheduleClassDetailScreen').ScheduleClassDetailScreen,
      header: { title: '班组学员详情' },
    },
  },
  WorkBenchStack: {
    TeacherGroupDetailScreen: {
      load: () => require('./people/TeacherGroupDetailScreen').TeacherGroupDetailScreen,
      header: { title: '班组学员详情' },
    },
  },
};

export const routes: AreaRoutes[] = [rules, scheduling, inquiry, people];
