import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');
const insets = initialWindowMetrics?.insets;

/** Space that the system keeps at the top and bottom of the window. */
export class ScreenMetrics {
  static isIphoneX() {
    return ios && [width, height].some((length) => length === 812 || length === 896);
  }

  /** The real safe area knows every phone; the two sizes only serve where it is not reported. */
  static StatusBarHeight() {
    if (insets?.top) return insets.top;
    if (!ios) return 0;
    return ScreenMetrics.isIphoneX() ? 40 : 20;
  }

  static FooterHeight() {
    if (!ios) return 0;
    if (insets) return insets.bottom;
    return ScreenMetrics.isIphoneX() ? 34 : 0;
  }
}
