import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { unlessSecondTap } from '../touch/lastTouch';

interface BackdropProps {
  style: StyleProp<ViewStyle>;
  onClose: () => void;
}

/** What lies beside a menu or sheet. */
export const Backdrop = ({ style, onClose }: BackdropProps) => (
  <Pressable accessibilityLabel="关闭" style={style} onPress={unlessSecondTap(onClose)} />
);
