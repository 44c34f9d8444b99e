import { StyleSheet, View } from 'react-native';
import { Button } from '../../../ui/filter/Button';
import { PickerBar } from '../../../ui/people/PickerBar';
import { BLUE_GRADIENT } from '../../../ui/views/LGButton';

interface PickFooterProps {
  count: number;
  /** Until the list is there nobody can say what is chosen. */
  disabled: boolean;
  onConfirm: () => void;
}

/** Ends a picker in which any number can be ticked, also none. */
export const PickFooter = ({ count, disabled, onConfirm }: PickFooterProps) => (
  <PickerBar>
    <View style={styles.space} />
    <Button
      title={`确认(${count})`}
      colors={BLUE_GRADIENT}
      disabled={disabled}
      style={styles.button}
      textStyle={styles.text}
      onPress={onConfirm}
    />
  </PickerBar>
);

const styles = StyleSheet.create({
  space: { flex: 1 },
  button: { width: 90, height: 25, borderRadius: 12.5 },
  text: { fontSize: 13 },
});
