import type { RouteKey } from '../../services/RouteNames';

interface Screens {
  navigate: (route: RouteKey, params?: object) => void;
  goBack: () => void;
  screenInFront: () => { isInFront: () => boolean; onLeave: (run: () => void) => () => void };
}

/** The navigation functions that the kit uses. The navigation lies above the kit, so it registers them here. */
export let screens: Screens = { navigate() {}, goBack() {}, screenInFront: () => ({ isInFront: () => true, onLeave: () => () => {} }) };

export function setScreens(navigation: Partial<Screens>) {
  screens = { ...screens, ...navigation };
}
