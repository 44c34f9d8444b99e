import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';

interface ExceptionModule {
  setHandlerforNativeException(...args: unknown[]): void;
  setCurrentScreen(screenName: string, routeInfo: string): void;
}

export type ScriptErrorHandler = (error: unknown, isFatal?: boolean) => void;

interface ErrorUtils {
  getGlobalHandler(): ScriptErrorHandler;
  setGlobalHandler(handler: ScriptErrorHandler): void;
}

/** Part of the shells that we ship; a shell without it reports no native crashes. */
const nativeModule = requireOptionalNativeModule<ExceptionModule>('ReactNativeExceptionHandler');

const errorUtils = () => (globalThis as unknown as { ErrorUtils: ErrorUtils }).ErrorUtils;

export const scriptErrors = {
  get: () => errorUtils().getGlobalHandler(),
  set: (handler: ScriptErrorHandler) => errorUtils().setGlobalHandler(handler),
};

/** On Android the module reports to the server by itself; on an iPhone it hands the crash text to the script. */
export function handleNativeCrash(serverUrl: string, deviceInfo: object, handler: (text: string) => void, runDefaultHandler: boolean) {
  if (Platform.OS === 'ios') nativeModule?.setHandlerforNativeException(runDefaultHandler, handler);
  else nativeModule?.setHandlerforNativeException(serverUrl, JSON.stringify(deviceInfo));
}

export function tellCurrentScreen(screenName: string, routeInfo: object) {
  nativeModule?.setCurrentScreen(screenName, JSON.stringify(routeInfo));
}
