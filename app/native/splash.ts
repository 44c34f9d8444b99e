import * as SplashScreen from 'expo-splash-screen';

/** The splash screen, which covers the app until its first screen is ready. */
export const splash = {
  hold: () => void SplashScreen.preventAutoHideAsync(),
  hide: () => SplashScreen.hide(),
};
