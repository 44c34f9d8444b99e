import type { NavigationState, PartialState } from '@react-navigation/native';
import { isSameContent } from './isSameContent';
import { initialRoutes, innerTabs, registers, takesParams } from './routeTable';
import { type TabKey, TABS } from './tabs';

export type AnyState = NavigationState | PartialState<NavigationState>;

export interface AnyRoute {
  key?: string;
  name: string;
  params?: object;
  state?: AnyState;
}

let opened = 0;

const newRoute = (name: string, params?: object): AnyRoute => ({ key: `${name}-${++opened}-${Date.now()}`, name, params });

const routesOf = (state: AnyState) => state.routes as AnyRoute[];

export const topOf = (state: AnyState) => routesOf(state)[state.index ?? state.routes.length - 1];

const withRoutes = (state: AnyState | undefined, routes: AnyRoute[], index = routes.length - 1) =>
  ({ ...state, routes, index }) as AnyState;

const replaceAt = (state: AnyState, at: number, route: AnyRoute, index = state.index) =>
  withRoutes(state, Object.assign([...routesOf(state)], { [at]: route }), index);

/** An open screen is kept when it is asked for the same record again. For another record a new screen replaces it. */
function reopened(route: AnyRoute, params: object) {
  const merged = { ...route.params, ...params };
  return takesParams(route.name) || isSameContent(merged, route.params ?? {}) ? { ...route, params: merged } : newRoute(route.name, merged);
}

/** Goes back to the route if the stack has it, otherwise opens it on top. */
function openInStack(state: AnyState, name: string, params?: object) {
  const routes = routesOf(state);
  const at = routes.findLastIndex((route) => route.name === name);
  // The screens between a chat's tabs and this route may hold a half-filled form, so the record opens on top instead of going back to the route.
  const isCovered = routes.findLastIndex((route) => route.name === 'MainBottomTab') > at;
  if (at < 0 || (isCovered && params && !takesParams(name))) return withRoutes(state, [...routes, newRoute(name, params)]);
  return withRoutes(state, [...routes.slice(0, at), params ? reopened(routes[at], params) : routes[at]]);
}

/** A tab that was never shown has no state yet: it gets its first screen below the one that is opened. */
function openInTab(tabBar: AnyState, at: number, first: string, name: string, params?: object) {
  const tab = routesOf(tabBar)[at];
  const stack = tab.state ?? withRoutes(undefined, [newRoute(first)]);
  return replaceAt(tabBar, at, { ...tab, state: openInStack(stack, name, params) }, at);
}

function openInTabBar(tabBar: AnyState, name: string, params?: object, isAbove = false) {
  const tabs = routesOf(tabBar);
  const current = tabBar.index ?? 0;
  const order = isAbove ? [current] : [current, ...tabs.keys()];
  const stackOf = (tab: number) => TABS[tabs[tab].name as TabKey];
  const at = order.find((tab) => registers(stackOf(tab), name));
  return at === undefined ? undefined : openInTab(tabBar, at, initialRoutes[stackOf(at)], name, params);
}

/** Opens a route within a tab bar of the main stack, in the tab that has it. */
function openInInnerTabBar(bar: AnyRoute, name: string, params?: object) {
  const stacks = innerTabs(bar.name);
  const names = Object.keys(stacks);
  const tabs = names.map((tab) => newRoute(tab, bar.params));
  const tabBar = bar.state ?? withRoutes(undefined, tabs, 0);
  const at = [tabBar.index ?? 0, ...names.keys()].find((tab) => names[tab] === name || stacks[names[tab]]?.includes(name));
  if (at === undefined) return undefined;
  if (names[at] !== name) return openInTab(tabBar, at, stacks[names[at]][0], name, params);
  const tab = routesOf(tabBar)[at];
  return replaceAt(tabBar, at, params ? reopened(tab, params) : tab, at);
}

/** A new tab bar that shows the tab which registers the route, with nothing else in it. */
function tabBarWith(name: string, params?: object) {
  const keys = Object.keys(TABS) as TabKey[];
  const at = keys.findIndex((tab) => registers(TABS[tab], name));
  const routes = keys.map((tab, index) => ({
    ...newRoute(tab),
    ...(index === at && { state: withRoutes(undefined, [newRoute(name, params)]) }),
  }));
  return { ...newRoute('MainBottomTab'), state: withRoutes(undefined, routes, at) };
}

const isHome = (name: string) => Object.values(TABS).some((stack) => initialRoutes[stack] === name);

type Check = (route: AnyRoute) => boolean;

/** The place of the tabs that can go back to the route without closing any input, or -1. */
function findTabsWith(main: AnyState, name: string, hasInput: Check) {
  const stackIn = ({ state }: AnyRoute) => ((state && topOf(state).state?.routes) ?? []) as AnyRoute[];
  return routesOf(main).findLastIndex((route, at) => {
    const stack = stackIn(route);
    const from = stack.findLastIndex((screen) => screen.name === name);
    return from >= 0 && ![...stack.slice(from), ...routesOf(main).slice(at + 1)].some(hasInput);
  });
}

function openInMainStack(main: AnyState, name: string, params?: object, hasInput: Check = () => true): AnyState | undefined {
  const top = topOf(main);
  const topAt = routesOf(main).indexOf(top);
  // Tabs that were opened above other screens hold one stack without its first screen. Everything else opens above them in turn.
  const isAbove = topAt > 0;
  if (top.name === 'MainBottomTab' && !(isAbove && isHome(name))) {
    const tabBar = top.state ?? tabBarWith('ContactsHomeScreen').state;
    const opened = openInTabBar(tabBar, name, params, isAbove);
    if (opened) return replaceAt(main, topAt, { ...top, state: opened });
  }
  const inner = openInInnerTabBar(top, name, params);
  if (inner) return replaceAt(main, topAt, { ...top, state: inner });
  if (registers('MainStack', name)) return openInStack(main, name, params);

  const stack = Object.values(TABS).find((tab) => registers(tab, name));
  if (!stack) return undefined;
  // A tab's first screen is home, so everything above it is closed. Any other screen opens on top, because the caller may hold a half-filled
  // form. Without one, an open screen is returned to.
  if (!isHome(name)) {
    const at = findTabsWith(main, name, hasInput);
    if (at < 0) return withRoutes(main, [...routesOf(main), tabBarWith(name, params)]);
    return openInMainStack(withRoutes(main, routesOf(main).slice(0, at + 1)), name, params);
  }
  const homeAt = routesOf(main).findIndex((route) => route.name === 'MainBottomTab');
  const home = routesOf(main)[homeAt];
  const tabBar = openInTabBar(home.state ?? tabBarWith('ContactsHomeScreen').state, name, params)!;
  return withRoutes(main, [...routesOf(main).slice(0, homeAt), { ...home, state: tabBar }]);
}

/**
 * The navigation state after a route was opened by its name, or undefined when nobody registers it. The stacks are searched from the inside
 * out: the current one, the other tabs, the main stack. Screens with input are not closed for a route that lies below them.
 */
export function openRoute(root: AnyState, name: string, params?: object, hasInput?: Check): AnyState | undefined {
  const branch = topOf(root);
  if (name === 'MainStack' || name === 'AccountStack') return withRoutes(root, [newRoute(name, params)]);
  if (branch.name === 'MainStack') {
    const main = branch.state ?? withRoutes(undefined, [newRoute('MainBottomTab')]);
    const opened = openInMainStack(main, name, params, hasInput);
    if (opened) return withRoutes(root, [{ ...branch, state: opened }]);
  }
  if (!registers('AccountStack', name)) return undefined;
  const account = branch.name === 'AccountStack' ? branch : newRoute('AccountStack');
  const stack = account.state ?? withRoutes(undefined, [newRoute(initialRoutes.AccountStack)]);
  return withRoutes(root, [{ ...account, state: openInStack(stack, name, params) }]);
}

/** The key of a screen that replaced another one begins with the old one's key and this sign. */
const HEIR = '+';

export const standsFor = ({ key }: AnyRoute, other: string) => !!key && key.split(HEIR)[0] === other.split(HEIR)[0];

/** The state in which one screen has been replaced by another, wherever it lies. */
export function withReplaced(state: AnyState, key: string, name: string, params?: object): AnyState {
  const routes = routesOf(state).map((route) => {
    if (route.key === key) return { key: key + HEIR, name, params };
    return route.state ? { ...route, state: withReplaced(route.state, key, name, params) } : route;
  });
  return withRoutes(state, routes, state.index);
}

/** Whether the route itself or one of the routes within it fits. */
export const holds = (route: AnyRoute, isIt: (route: AnyRoute) => boolean): boolean =>
  isIt(route) || !!(route.state && routesOf(route.state).some((inner) => holds(inner, isIt)));

/**
 * The state without a screen that lies below others, or undefined when it has to stay, as a tab's first screen does. With `end`, everything
 * between that route and the screen is removed too.
 */
export function withoutScreen(state: AnyState, key: string, end?: string): AnyState | undefined {
  const routes = routesOf(state);
  const at = routes.findIndex((route) => holds(route, (inner) => inner.key === key));
  if (at < 0) return undefined;
  const rest = routes[at].state && withoutScreen(routes[at].state, key, end);
  if (rest) return replaceAt(state, at, { ...routes[at], state: rest });
  const isFirst = !at && (routes.length === 1 || Object.values(initialRoutes).includes(routes[0].name));
  if (state.type === 'tab' || isFirst) return undefined;
  const endAt = end ? routes.slice(0, at).findLastIndex((route) => holds(route, ({ name }) => name === end)) : -1;
  return withRoutes(state, [...routes.slice(0, endAt < 0 ? at : endAt + 1), ...routes.slice(at + 1)]);
}
