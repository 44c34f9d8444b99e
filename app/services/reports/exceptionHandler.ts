import { handleNativeCrash, type ScriptErrorHandler, scriptErrors, tellCurrentScreen } from '../../native/exceptions';

export function setJSExceptionHandler(handler: ScriptErrorHandler = () => {}, allowInDevMode = false) {
  if (typeof handler !== 'function' || typeof allowInDevMode !== 'boolean') return;
  scriptErrors.set(handler);
  // Errors are reported from now on. In development the console still shows them.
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
