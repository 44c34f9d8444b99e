import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BLUE_GRADIENT, LGButton } from './LGButton';

interface SubmitButtonProps {
  title: string;
  /** For what deletes. */
  isRed?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => unknown;
}

/** Sends the form above it. */
export const SubmitButton = ({ title, isRed, disabled, style, onPress }: SubmitButtonProps) => (
  <LGButton colors={isRed ? RED_GRADIENT : BLUE_GRADIENT} disabled={disabled} style={[styles.button, style]} onPress={() => void onPress()}>
    {title}
  </LGButton>
);

const RED_GRADIENT = ['#FF415A', '#FF8181'] as const;

const styles = StyleSheet.create({ button: { alignSelf: 'center', width: 308, marginTop: 30, marginBottom: 30 + FooterHeight } });
