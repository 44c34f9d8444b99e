import { routes as account } from '../screens/account/routes';
import { routes as approvals } from '../screens/approvals/routes';
import { routes as attendance } from '../screens/attendance/routes';
import { routes as calls } from '../screens/calls/routes';
import { routes as cloudDisk } from '../screens/cloud-disk/routes';
import { routes as contacts } from '../screens/contacts/routes';
import { routes as lessons } from '../screens/lessons/routes';
import { routes as messenger } from '../screens/messenger/routes';
import { routes as orders } from '../screens/orders/routes';
import { routes as parents } from '../screens/parents/routes';
import { routes as personnel } from '../screens/personnel/routes';
import { routes as shared } from '../screens/shared/routes';
import { routes as students } from '../screens/students/routes';
import { routes as tasks } from '../screens/tasks/routes';
import { routes as timetables } from '../screens/timetables/routes';
import { routes as visits } from '../screens/visits/routes';
import { routes as warehouse } from '../screens/warehouse/routes';
import { routes as workbench } from '../screens/workbench/routes';
import type { AreaRoutes, RouteEntry, StackName } from './routeTypes';

const mainTabs: AreaRoutes = {
  MainStack: {
    MainBottomTab: { load: () => require('./MainBottomTab').MainBottomTab, header: { headerShown: false } },
  },
};

const areas: AreaRoutes[] = [
  mainTabs,
  ...account,
  ...messenger,
  ...contacts,
  ...workbench,
  ...approvals,
  ...cloudDisk,
  ...parents,
  ...students,
  ...orders,
  ...timetables,
  ...lessons,
  ...visits,
  ...calls,
  ...attendance,
  ...personnel,
  ...tasks,
  ...warehouse,
  shared,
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

/** Whether a notice may open the route: a screen of the signed-in app, but neither the login screens nor the whole app anew. */
export const isAppScreen = (name: string) =>
  name !== initialRoutes.MainStack &&
  (Object.keys(initialRoutes) as StackName[]).some((stack) => stack !== 'AccountStack' && registers(stack, name));

export const takesParams = (name: string) => Object.values(tables).some((table) => table[name]?.takesParams);

/** The routes in each tab of a tab bar that is itself a route of the main stack, the first screen first. */
export const innerTabs = (name: string): Record<string, string[]> =>
  Object.fromEntries(Object.entries(tables.MainStack[name]?.tabs ?? {}).map(([tab, { stack }]) => [tab, Object.keys(stack ?? {})]));
