import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { setScreens } from '../ui/screens';
import { closeUnasked } from '../ui/closeUnasked';
import { holds, openRoute, standsFor, withoutScreen, withReplaced } from './openRoute';
import type { RouteKey } from './routeTypes';

type State = NavigationState | PartialState<NavigationState>;

export interface LeafRoute {
  key?: string;
  routeName: string;
  params?: object;
}

let navigator: NavigationContainerRef<object> | null = null;

export function setTopLevelNavigator(container: NavigationContainerRef<object> | null) {
  navigator = container;
}

/** Opens a route of any navigator; one that no navigator registers changes nothing. */
export function navigate(routeName: RouteKey, params?: object) {
  const root = navigator?.getRootState();
  if (!root) return navigateWhenReady(routeName, params);
  const next = openRoute(root, routeName, params);
  if (next) navigator!.dispatch(CommonActions.reset(next as NavigationState));
}

/** To a tab's first screen. From tabs that lie above other screens the way leads back to those: one may hold a half-filled form. */
export function goHome(routeName: RouteKey) {
  const root = navigator?.getRootState();
  const main = root?.routes[root.index].state;
  const isAbove = main?.index && main.routes[main.index].name === 'MainBottomTab';
  if (isAbove) navigator!.dispatch({ ...StackActions.pop(), target: main.key });
  else navigate(routeName);
}

/** Whether a navigator registers the route. */
export function canOpen(routeName: RouteKey) {
  const root = navigator?.getRootState();
  return !!root && openRoute(root, routeName) !== undefined;
}

/** The first screen can be done with its work before the tree listens. */
function navigateWhenReady(routeName: RouteKey, params?: object) {
  const stop = navigator?.addListener('ready', () => {
    stop!();
    navigate(routeName, params);
  });
}

export const canGoBack = () => !!navigator?.canGoBack();

export function goBack() {
  if (canGoBack()) navigator!.goBack();
}

/** The screen in front, after the navigators that hold it. */
function routesInFront() {
  const routes: { key?: string }[] = [];
  let state: State | undefined = navigator?.getRootState();
  while (state) {
    const route: State['routes'][number] = state.routes[state.index ?? state.routes.length - 1];
    routes.push(route);
    state = route.state;
  }
  return routes;
}

/** Takes a screen out from below what was opened above it. */
function close(key: string, end?: RouteKey) {
  const root = navigator?.getRootState();
  const next = root && withoutScreen(root, key, end);
  if (next && leafOf(next)?.key === leafOf(root)?.key) navigator!.dispatch(CommonActions.reset(next as NavigationState));
}

/**
 * What may be done with a screen when its work is over: a reply that comes late moves nothing that was opened in the
 * meantime. The screen is closed all the same, where it lies: a form that was sent must not wait there to be sent again.
 */
export function screenOf(key?: string) {
  // A tab that is opened for the first time holds no screen yet while its first one begins to work.
  const isInFront = () => !key || routesInFront().some((route) => route.key === key);
  return {
    isInFront,
    goBack: () => closeUnasked(() => (isInFront() ? goBack() : close(key!))),
    /** For a next step. */
    navigate: (routeName: RouteKey, params?: object) => void (isInFront() && navigate(routeName, params)),
    /** For a record that belongs on another screen: the way back stays the same. */
    replaceBy(routeName: RouteKey, params?: object) {
      const root = navigator?.getRootState();
      if (!root || !key) return;
      const next = withReplaced(root, key, routeName, params) as NavigationState;
      closeUnasked(() => navigator!.dispatch(CommonActions.reset(next)));
    },
    /** For work that ends at a route further back. */
    endAt: (routeName: RouteKey) => closeUnasked(() => (isInFront() ? navigate(routeName) : close(key!, routeName))),
    /** Runs once, as soon as the user is somewhere else, unless the returned function is called before. */
    onLeave(run: () => void) {
      const stop = navigator?.addListener('state', () => {
        if (isInFront()) return;
        stop!();
        run();
      });
      return () => stop?.();
    },
  };
}

/** Asked for when work begins, by the screen that begins it. */
export const screenInFront = () => screenOf(routesInFront().at(-1)?.key);

setScreens({ navigate, screenInFront });

/** The route record itself, which keeps its identity as long as the screen and its parameters stay. */
export function leafOf(state?: State | null) {
  let route = state?.routes[state.index ?? state.routes.length - 1];
  while (route?.state) route = route.state.routes[route.state.index ?? route.state.routes.length - 1];
  return route;
}

export function getCurrentRoute(state?: State | null): LeafRoute | undefined {
  const leaf = leafOf(state);
  return leaf && { key: leaf.key, routeName: leaf.name, params: leaf.params };
}

/** The screen in front. */
export const currentRoute = () => getCurrentRoute(navigator?.getRootState());

/** Whether a screen is still there, or the one that has taken its place, in front or below others. */
export const isOpen = (key: string) => !!navigator?.getRootState()?.routes.some((route) => holds(route, (inner) => standsFor(inner, key)));

export const NavigationService = {
  setTopLevelNavigator,
  navigate,
  goBack,
  getCurrentRoute,
  getDispatch: () => navigator!.dispatch,
};
