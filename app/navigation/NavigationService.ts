import { CommonActions, type NavigationContainerRef, type NavigationState, StackActions } from '@react-navigation/native';
import type { Opening } from '../services/RouteNames';
import { closeUnasked, questions } from '../ui/dialogs/closeUnasked';
import { isHeld } from '../ui/dialogs/cover';
import { setScreens } from '../ui/window/screens';
import { type AnyRoute, type AnyState, holds, openRoute, standsFor, topOf, withoutScreen, withReplaced } from './openRoute';
import type { RouteKey } from './routeTypes';

export interface LeafRoute {
  key?: string;
  routeName: string;
  params?: object;
}

let navigator: NavigationContainerRef<object> | null = null;

export function setTopLevelNavigator(container: NavigationContainerRef<object> | null) {
  navigator = container;
}

const hasInput = (route: AnyRoute) =>
  isHeld() || [...questions].some(([isNeeded, screen]) => holds(route, ({ key }) => key === screen) && isNeeded());

/** Opens a route in whichever navigator registers it. A route that nobody registers is ignored. */
export function navigate<Name extends RouteKey>(routeName: Name, ...[params]: Opening<Name>) {
  const root = navigator?.getRootState();
  if (!root) return navigateWhenReady(() => navigate(routeName, ...([params] as Opening<Name>)));
  const next = openRoute(root, routeName, params, hasInput);
  if (next) navigator!.dispatch(CommonActions.reset(next as NavigationState));
}

/**
 * Opens a page above everything, also if it is open further down: the form in front stays as it is. Both must belong to the same stack, or the
 * page to the main one.
 */
export const openAbove = <Name extends RouteKey>(routeName: Name, ...[params]: Opening<Name>) =>
  navigator?.dispatch(StackActions.push(routeName, params));

/**
 * Leads to a tab's first screen. When the tabs lie above other screens, it closes them instead: a screen below may hold a half-filled form.
 */
export function goHome(routeName: RouteKey) {
  const root = navigator?.getRootState();
  const main = root?.routes[root.index].state;
  const isAbove = main?.index && main.routes[main.index].name === 'MainBottomTab';
  if (isAbove) navigator!.dispatch({ ...StackActions.pop(), target: main.key });
  else (navigate as (route: RouteKey) => void)(routeName);
}

/** Whether a navigator registers the route. */
export function canOpen(routeName: RouteKey) {
  const root = navigator?.getRootState();
  return !!root && openRoute(root, routeName) !== undefined;
}

/** The first screen may want to navigate before the navigators are ready. */
function navigateWhenReady(open: () => void) {
  const stop = navigator?.addListener('ready', () => {
    stop!();
    open();
  });
}

export const canGoBack = () => !!navigator?.canGoBack();

export function goBack() {
  if (canGoBack()) navigator!.goBack();
}

/** The routes that are shown, from the outermost navigator down to the innermost screen. */
function shownIn(state?: AnyState | null): AnyRoute[] {
  if (!state) return [];
  const route = topOf(state);
  return [route, ...shownIn(route.state)];
}

/** Removes a screen that lies below others. */
function close(key: string, end?: RouteKey) {
  const root = navigator?.getRootState();
  const next = root && withoutScreen(root, key, end);
  if (next && leafOf(next)?.key === leafOf(root)?.key) navigator!.dispatch(CommonActions.reset(next as NavigationState));
}

/**
 * What a screen may do when its work is over. If the user has opened something else meanwhile, a late reply does not move them. The screen
 * is still closed where it lies, so that a form that was sent cannot be sent again.
 */
export function screenOf(key?: string) {
  // A tab that opens for the first time has no route for its screen yet, so there is no key to compare.
  const isInFront = () => !key || shownIn(navigator?.getRootState()).some((route) => route.key === key);
  return {
    isInFront,
    goBack: () => closeUnasked(() => (isInFront() ? goBack() : close(key!))),
    /** Opens the next screen, if this one is still in front. */
    navigate: <Name extends RouteKey>(routeName: Name, ...opening: Opening<Name>) => void (isInFront() && navigate(routeName, ...opening)),
    /** Replaces this screen by another one that shows the record; going back leads to the same place as before. */
    replaceBy<Name extends RouteKey>(routeName: Name, ...[params]: Opening<Name>) {
      const root = navigator?.getRootState();
      if (!root || !key) return;
      const next = withReplaced(root, key, routeName, params) as NavigationState;
      closeUnasked(() => navigator!.dispatch(CommonActions.reset(next)));
    },
    /** Goes back to a route further down, and closes everything above it. */
    endAt: (routeName: RouteKey) =>
      closeUnasked(() => (isInFront() ? (navigate as (route: RouteKey) => void)(routeName) : close(key!, routeName))),
    /** Calls `run` once, as soon as another screen is in front. The returned function cancels that. */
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

/** The screen in front. Work asks for it when it begins, because another screen may be in front when it ends. */
export const screenInFront = () => screenOf(leafOf(navigator?.getRootState())?.key);

setScreens({ navigate, goBack, screenInFront });

/** The route object of the innermost screen. It stays the same object until the screen or its parameters change. */
export const leafOf = (state?: AnyState | null) => shownIn(state).at(-1);

export function getCurrentRoute(state?: AnyState | null): LeafRoute | undefined {
  const leaf = leafOf(state);
  return leaf && { key: leaf.key, routeName: leaf.name, params: leaf.params };
}

/** The screen in front. */
export const currentRoute = () => getCurrentRoute(navigator?.getRootState());

/** Whether the screen, or the one that replaced it, is still open, in front or below others. */
export const isOpen = (key: string) => !!navigator?.getRootState()?.routes.some((route) => holds(route, (inner) => standsFor(inner, key)));

export const NavigationService = {
  setTopLevelNavigator,
  navigate,
  goBack,
  getCurrentRoute,
  getDispatch: () => navigator!.dispatch,
};
