import 'dayjs/locale/zh-cn';
import { isAxiosError } from 'axios';
import dayjs from 'dayjs';
import { configure, when } from 'mobx';
import { LogBox } from 'react-native';
import { initAppServices } from './initAppServices';
import { loadIconFont } from './native/iconFont';
import { splash } from './native/splash';
import { onStorageFull } from './native/unstored';
import { whenIdle } from './native/whenIdle';
import { setRoutes } from './navigation/routeTable';
import { routes } from './routes';
import { askAtStart } from './screens/account/resumeSession';
import { SessionService } from './screens/account/SessionService';
import { AppStore } from './services/AppStore';
import { onTokenExpired } from './services/http/HttpClient';
import { notice, setNotice } from './services/notices/notice';
import { createErrorReport, ReportPlatform } from './services/reports/errorReport';
import { setJSExceptionHandler, setNativeExceptionHandler } from './services/reports/exceptionHandler';
import { LoginEnded } from './services/session/login';
import { ERROR_REPORT_SERVER } from './services/settings';
import { kitNotice } from './ui/dialogs/notice';

const UNKNOWN = '未捕获的异常';

/** The messaging SDK throws this when it is asked to reconnect too early. It is harmless. */
const HARMLESS = 'retrying not allowed when not disconnected';

const reportException = (error: object, level: number, type: string) => errorReport(error, level, { type, ...AppStore.currentRoute });

function onScriptException(error: unknown, isFatal?: boolean) {
  // The HTTP client has already reported it, or nobody waits for the answer any more.
  if (isAxiosError(error) || error instanceof LoginEnded) return;
  const { message, name, stack } = (error as Error | undefined) ?? { message: UNKNOWN, name: UNKNOWN, stack: UNKNOWN };
  if (!message?.includes(HARMLESS)) void reportException({ message, name, stack }, isFatal ? 2 : 1, 'JSException');
}

function onNativeCrash(text: string) {
  void reportException({ message: text, name: text, stack: text }, 2, 'NativeException');
}

/** This can come before there is a screen that could show it. */
async function tellStorageFull() {
  await when(() => Boolean(AppStore.currentRoute));
  whenIdle(() => notice.alert('手机存储空间已满', '新的消息和设置只保留到应用关闭，请清理手机空间。'));
}

/** Starts everything that belongs to no screen. Runs once, before the root component is registered. */
export function start() {
  splash.hold();
  dayjs.locale('zh-cn');
  setNotice(kitNotice);
  onStorageFull(tellStorageFull);
  setRoutes(routes);
  void loadIconFont();
  onTokenExpired(() => SessionService.logout(false));
  initAppServices();
  configure({ enforceActions: 'observed' });
  LogBox.ignoreAllLogs();
  globalThis.errorReport = createErrorReport({ platform: ReportPlatform.App, url: ERROR_REPORT_SERVER });
  setJSExceptionHandler(onScriptException);
  if (!__DEV__) setNativeExceptionHandler(ERROR_REPORT_SERVER, DeviceInfo, onNativeCrash);
  askAtStart();
}
