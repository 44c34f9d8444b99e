import type { AreaRoutes, RouteEntry, StackName } from './routeTypes';

const mainTabs: AreaRoutes = {
  MainStack: {
    MainBottomTab: { load: () => require('./MainBottomTab').MainBottomTab, header: { headerShown: false } },
  },
};

export const initialRoutes: Record<StackName, string> = {
  AccountStack: 'CodeLoginScreen',
  MainStack: 'MainBottomTab',
  ChatStack: 'ChatHomeScreen',
  ContactsStack: 'ContactsHomeScreen',
  WorkBenchStack: 'WorkbenchScreen',
  CloudDiskStack: 'CloudDiskMainScreen',
  MineStack: 'MineHomeScreen',
};

const tables = {} as Record<StackName, Record<string, RouteEntry>>;

/** The businesses lie above the navigation, so the app hands over their routes at its start. */
export function setRoutes(businesses: AreaRoutes[]) {
  for (const stack of Object.keys(initialRoutes) as StackName[])
    tables[stack] = Object.assign({}, ...[mainTabs, ...businesses].map((routes) => routes[stack]));
}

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
