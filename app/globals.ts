import './services/utils/schoolTime';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { buildConfig } from './native/buildConfig';
import { type DeviceFacts, DeviceInfo as deviceInfo } from './native/deviceInfo';
import { turnOffFontScaling } from './native/fontScaling';
import { ScreenMetrics } from './native/ScreenMetrics';
import { limitChosenWords } from './native/wordLimit';
import type { ErrorReport } from './services/reports/errorReport';
import type { UserInfo } from './services/session/userInfo';

declare global {
  /** True on an iPhone. A browser counts as Android, which draws no status bar over the app. */
  var ios: boolean;
  var android: boolean;
  /**
   * At the start. Phones are folded and turned while the app runs, so this serves only as a first guess, and on iPhones, whose window stays.
   */
  var windowHeight: number;
  var hairlineWidth: number;
  var DeviceInfo: DeviceFacts;
  var BuildType: string;
  /** Added to the addresses of organisation pictures, so that each start loads them anew. */
  var avatarTimestamp: number;
  var StatusBarHeight: number;
  var containerMarginTop: number;
  var FooterHeight: number;
  var errorReport: ErrorReport;
  var userInfo: UserInfo | null;
}

globalThis.ios = Platform.OS === 'ios';
globalThis.android = !ios;

globalThis.windowHeight = Dimensions.get('window').height;
globalThis.hairlineWidth = StyleSheet.hairlineWidth;
globalThis.DeviceInfo = deviceInfo;
globalThis.BuildType = buildConfig.BUILD_TYPE.toLowerCase();
globalThis.avatarTimestamp = Date.now();

globalThis.StatusBarHeight = ScreenMetrics.StatusBarHeight();
globalThis.containerMarginTop = ios ? StatusBarHeight : 0;
globalThis.FooterHeight = ScreenMetrics.FooterHeight();
globalThis.userInfo = null;

turnOffFontScaling();
limitChosenWords();
