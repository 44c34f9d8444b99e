import type { AreaRoutes } from '../../navigation/routeTypes';
import { PersonnelStatus } from '../../services/personnel/PersonnelStatus';

declare module '../../services/RouteNames' {
  interface Screens {
    PersonnelBacklogListScreen: import('./backlog/PersonnelBacklogListScreen').PersonnelBacklogListScreen;
    PersonnelConfirmScreen: import('./backlog/PersonnelConfirmScreen').PersonnelConfirmScreen;
    PersonnelDepartureDetectionScreen: import('./departure/PersonnelDepartureDetectionScreen').PersonnelDepartureDetectionScreen;
    StaffManageScreen: import('./staff/StaffManageScreen').StaffManageScreen;
    StaffSearchScreen: import('./staff/StaffSearchScreen').StaffSearchScreen;
    StaffAddScreen: import('./editing/StaffAddScreen').StaffAddScreen;
    OfficialStaffDetailScreen: import('./editing/OfficialStaffDetailScreen').OfficialStaffDetailScreen;
    SelectRoleScreen: import('./pickers/SelectRoleScreen').SelectRoleScreen;
    SelectSectionScreen: import('./pickers/SelectSectionScreen').SelectSectionScreen;
    SelectDepartmentScreen: import('./pickers/SelectDepartmentScreen').SelectDepartmentScreen;
  }
}

const backlog: AreaRoutes = {
  MainStack: {
    PersonnelBacklogListScreen: {
      load: () => require('./backlog/PersonnelBacklogListScreen').PersonnelBacklogListScreen,
      header: { title: '待办事项' },
    },
    PersonnelConfirmScreen: {
      load: () => require('./backlog/PersonnelConfirmScreen').PersonnelConfirmScreen,
      header: ({ route }) => ({ title: route.params?.type === PersonnelStatus.induction ? '确认入职' : '确认离职' }),
    },
    PersonnelDepartureDetectionScreen: {
      load: () => require('./departure/PersonnelDepartureDetectionScreen').PersonnelDepartureDetectionScreen,
      header: { headerShown: false },
    },
  },
};

const staff: AreaRoutes = {
  MainStack: {
    StaffManageScreen: { load: () => require('./staff/StaffManageScreen').StaffManageScreen, header: { title: '添加成员' } },
    StaffSearchScreen: { load: () => require('./staff/StaffSearchScreen').StaffSearchScreen, header: { title: '搜索成员' } },
    StaffAddScreen: { load: () => require('./editing/StaffAddScreen').StaffAddScreen, header: { title: '添加同事' } },
    OfficialStaffDetailScreen: {
      load: () => require('./editing/OfficialStaffDetailScreen').OfficialStaffDetailScreen,
      header: { headerShown: false },
    },
    SelectRoleScreen: { load: () => require('./pickers/SelectRoleScreen').SelectRoleScreen, header: { title: '选择角色' } },
    SelectSectionScreen: { load: () => require('./pickers/SelectSectionScreen').SelectSectionScreen, header: { title: '选择部门' } },
    SelectDepartmentScreen: {
      load: () => require('./pickers/SelectDepartmentScreen').SelectDepartmentScreen,
      header: { title: '选择部门' },
    },
  },
};

export const routes = [backlog, staff];
