import type { ScreenProperties } from './BaseScreen';

/** From here on the way back leads to the conversations, not to the camera that read the code. */
export function leaveScanner(navigation: ScreenProperties<object>['navigation']) {
  const state = navigation.getState();
  const routes = state.routes.filter((_, index) => index === 0 || index === state.index);
  navigation.reset({ ...state, routes, index: routes.length - 1 });
}
