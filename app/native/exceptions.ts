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

/** The script engine reports unhandled promise rejections. React Native itself follows them in development only. */
interface Engine {
  enablePromiseRejectionTracker(options: { allRejections: boolean; onUnhandled: (id: number, reason: unknown) => void }): void;
}

/** Part of the native apps that we ship. Without it no native crashes are reported. */
const nativeModule = requireOptionalNativeModule<ExceptionModule>('ReactNativeExceptionHandler');

const phone = globalThis as unknown as { ErrorUtils: ErrorUtils; HermesInternal?: Partial<Engine> };

export const scriptErrors = {
  get: () => phone.ErrorUtils.getGlobalHandler(),
  set(handler: ScriptErrorHandler) {
    phone.ErrorUtils.setGlobalHandler(handler);
    phone.HermesInternal?.enablePromiseRejectionTracker?.({ allRejections: true, onUnhandled: (_id, reason) => handler(reason, false) });
  },
};

/** On Android the module reports crashes to the server itself. On iPhones it hands the crash text to the script. */
export function handleNativeCrash(serverUrl: string, deviceInfo: object, handler: (text: string) => void, runDefaultHandler: boolean) {
  if (Platform.OS === 'ios') nativeModule?.setHandlerforNativeException(runDefaultHandler, handler);
  else nativeModule?.setHandlerforNativeException(serverUrl, JSON.stringify(deviceInfo));
}

export function tellCurrentScreen(screenName: string, routeInfo: object) {
  nativeModule?.setCurrentScreen(screenName, JSON.stringify(routeInfo));
}
