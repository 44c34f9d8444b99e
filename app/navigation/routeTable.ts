import { routes as about } from '../screens/about/routes';
import { routes as account } from '../screens/account/routes';
import { routes as approvals } from '../screens/approvals/routes';
import { routes as chat } from '../screens/chat/routes';
import { routes as chatSearch } from '../screens/chat-search/routes';
import { routes as cloudDisk } from '../screens/cloud-disk/routes';
import { routes as contacts } from '../screens/contacts/routes';
import { routes as documents } from '../screens/documents/routes';
import { routes as forms } from '../screens/forms/routes';
import { routes as groups } from '../screens/groups/routes';
import { routes as infoLibrary } from '../screens/info-library/routes';
import { routes as leads } from '../screens/leads/routes';
import { routes as maintenance } from '../screens/maintenance/routes';
import { routes as mine } from '../screens/mine/routes';
import { routes as myStudents } from '../screens/my-students/routes';
import { routes as notices } from '../screens/notices/routes';
import { routes as parentRecords } from '../screens/parent-records/routes';
import { routes as parents } from '../screens/parents/routes';
import { routes as pickers } from '../screens/pickers/routes';
import { routes as reports } from '../screens/reports/routes';
import { routes as scanner } from '../screens/scanner/routes';
import { routes as scores } from '../screens/scores/routes';
import { routes as shared } from '../screens/shared/routes';
import { routes as studentEditing } from '../screens/student-editing/routes';
import { routes as studentHistory } from '../screens/student-history/routes';
import { routes as studentLibrary } from '../screens/student-library/routes';
import { routes as studentOrders } from '../screens/student-orders/routes';
import { routes as students } from '../screens/students/routes';
import { routes as studentStatistics } from '../screens/student-statistics/routes';
import { routes as workNotices } from '../screens/work-notices/routes';
import { routes as workbench } from '../screens/workbench/routes';
import type { AreaRoutes, RouteEntry, StackName } from './routeTypes';

const mainTabs: AreaRoutes = {
  MainStack: {
    MainBottomTab: { load: () => require('./MainBottomTab').MainBottomTab, header: { headerShown: false } },
  },
};

const areas: AreaRoutes[] = [
  mainTabs,
  about,
  account,
  approvals,
  chat,
  chatSearch,
  cloudDisk,
  contacts,
  documents,
  forms,
  groups,
  infoLibrary,
  leads,
  maintenance,
  mine,
  myStudents,
  notices,
  parentRecords,
  parents,
  pickers,
  reports,
  scanner,
  scores,
  shared,
  studentEditing,
  studentHistory,
  studentLibrary,
  studentOrders,
  students,
  studentStatistics,
  workbench,
  workNotices,
];

export const initialRoutes: Record<StackName, string> = {
  AccountStack: 'CodeLoginScreen',
  MainStack: 'MainBottomTab',
  ChatStack: 'ChatHomeScreen',
  ContactsStack: 'ContactsHomeScreen',
  WorkBenchStack: 'WorkbenchScreen',
  CloudDiskStack: 'CloudDiskMainScreen',
  MineStack: 'MineHomeScreen',
};

const tables = Object.fromEntries(
  Object.keys(initialRoutes).map((stack) => [stack, Object.assign({}, ...areas.map((area) => area[stack as StackName]))]),
) as Record<StackName, Record<string, RouteEntry>>;

export const routesOfStack = (stack: StackName) => tables[stack];

/** A route whose screen does not exist yet is not registered: opening it does nothing. */
export const registers = (stack: StackName, name: string) => Object.hasOwn(tables[stack], name);

export const takesParams = (name: string) => Object.values(tables).some((table) => table[name]?.takesParams);

/** Of a tab bar inside the main stack: the routes that the stack of each tab holds, its first screen first. */
export const innerTabs = (name: string): Record<string, string[]> =>
  Object.fromEntries(Object.entries(tables.MainStack[name]?.tabs ?? {}).map(([tab, { stack }]) => [tab, Object.keys(stack ?? {})]));
