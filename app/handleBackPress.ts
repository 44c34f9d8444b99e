import { showSystemToast } from './native/systemToast';
import { canGoBack, goBack } from './navigation/NavigationService';
import { AppStore } from './services/AppStore';
import { RouteNames } from './services/RouteNames';

const EXIT_WINDOW = 2000;

let lastExitHint = 0;

/** In a browser the navigator doesn't hear of the key, so the screen is closed here. */
function closeScreen() {
  const hasClosed = canGoBack();
  goBack();
  return hasClosed;
}

/** On the contacts home the first press only tells the user to press again to leave the app. */
export function handleBackPress() {
  if (AppStore.currentRoute?.screenName !== RouteNames.ContactsHomeScreen) return closeScreen();
  const now = Date.now();
  if (now - lastExitHint <= EXIT_WINDOW) return false;
  lastExitHint = now;
  showSystemToast('再按一次退出');
  return true;
}
