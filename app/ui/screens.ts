import type { RouteKey } from '../services/RouteNames';

interface Screens {
  navigate: (route: RouteKey, params?: object) => void;
  screenInFront: () => { onLeave: (run: () => void) => () => void };
}

/** What the kit asks of the navigation, which lies above it and registers itself when it is loaded. */
export let screens: Screens = { navigate() {}, screenInFront: () => ({ onLeave: () => () => {} }) };

export function setScreens(navigation: Screens) {
  screens = navigation;
}
