import { showSystemToast } from './native/systemToast';
import { RouteNames } from './navigation/RouteNames';
import { AppStore } from './stores/AppStore';

const EXIT_WINDOW = 2000;

let lastExitHint = 0;

/** On the contacts home the first press only says that a second one leaves the app. */
export function handleBackPress() {
  if (AppStore.currentRoute?.screenName !== RouteNames.ContactsHomeScreen) return false;
  const now = Date.now();
  if (now - lastExitHint <= EXIT_WINDOW) return false;
  lastExitHint = now;
  showSystemToast('再按一次退出');
  return true;
}
