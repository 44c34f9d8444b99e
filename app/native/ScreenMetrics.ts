import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');
const insets = initialWindowMetrics?.insets;

/** The heights that the system reserves at the top and bottom of the window. */
export class ScreenMetrics {
  static isIphoneX() {
    return ios && [width, height].some((length) => length === 812 || length === 896);
  }

  /** The safe area is right for every phone. The fixed sizes serve only if it is not known. */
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
