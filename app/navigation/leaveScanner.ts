import type { ScreenProperties } from './BaseScreen';

/** Removes the scanner from the stack, so that going back leads to the conversations instead of the camera. */
export function leaveScanner(navigation: ScreenProperties<object>['navigation']) {
  const state = navigation.getState();
  const routes = state.routes.filter((_, index) => index === 0 || index === state.index);
  navigation.reset({ ...state, routes, index: routes.length - 1 });
}
