import { handleNativeCrash, scriptErrors, tellCurrentScreen, type ScriptErrorHandler } from '../native/exceptions';

export function setJSExceptionHandler(handler: ScriptErrorHandler = () => {}, allowInDevMode = false) {
  if (typeof handler !== 'function' || typeof allowInDevMode !== 'boolean') return;
  scriptErrors.set(handler);
  // From now on errors are reported; in development the console still has to show them.
  if (!__DEV__) console.error = () => {};
}

export const getJSExceptionHandler = () => scriptErrors.get();

export function setNativeExceptionHandler(
  serverUrl: string,
  deviceInfo: object,
  handler: (text: string) => void = () => {},
  forceQuit = true,
  runDefaultHandler = false,
) {
  if (typeof handler !== 'function' || typeof forceQuit !== 'boolean') return;
  handleNativeCrash(serverUrl, deviceInfo, handler, runDefaultHandler);
}

export function setCurrentScreen(screenName: string, routeInfo: object = {}) {
  tellCurrentScreen(screenName, routeInfo);
}
