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

/** The script engine. It tells of promises that failed unheard, which React Native follows in development only. */
interface Engine {
  enablePromiseRejectionTracker(options: { allRejections: boolean; onUnhandled: (id: number, reason: unknown) => void }): void;
}

/** Part of the shells that we ship; a shell without it reports no native crashes. */
const nativeModule = requireOptionalNativeModule<ExceptionModule>('ReactNativeExceptionHandler');

const phone = globalThis as unknown as { ErrorUtils: ErrorUtils; HermesInternal?: Partial<Engine> };

export const scriptErrors = {
  get: () => phone.ErrorUtils.getGlobalHandler(),
  set(handler: ScriptErrorHandler) {
    phone.ErrorUtils.setGlobalHandler(handler);
    phone.HermesInternal?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled: (_id, reason) => handler(reason, false) });
  },
};

/** On Android the module reports to the server by itself; on an iPhone it hands the crash text to the script. */
export function handleNativeCrash(serverUrl: string, deviceInfo: object, handler: (text: string) => void, runDefaultHandler: boolean) {
  if (Platform.OS === 'ios') nativeModule?.setHandlerforNativeException(runDefaultHandler, handler);
  else nativeModule?.setHandlerforNativeException(serverUrl, JSON.stringify(deviceInfo));
}

export function tellCurrentScreen(screenName: string, routeInfo: object) {
  nativeModule?.setCurrentScreen(screenName, JSON.stringify(routeInfo));
}
