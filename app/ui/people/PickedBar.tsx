import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../icons';
import { theme } from '../theme';
import { PickerBar } from './PickerBar';

interface PickedButtonProps {
  count: number;
  /** The most that can be picked. */
  capacity: number;
  disabled?: boolean;
  onConfirm: () => void;
}

/** Called by the button that ends the picker. */
export const PickedButton = ({ count, capacity, disabled, onConfirm }: PickedButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={12}
    style={[styles.confirm, disabled && styles.disabled]}
    onPress={onConfirm}
  >
    <Text style={styles.confirmText}>
      确认({count}/{capacity})
    </Text>
  </TouchableOpacity>
);

interface PickedBarProps extends PickedButtonProps {
  /** Shows who is picked. */
  onPressCount?: () => void;
  /** At the left end. */
  children?: ReactNode;
}

/** The bottom of a picker of people: how many are picked, and the button that ends it. */
export const PickedBar = ({ onPressCount, children, ...button }: PickedBarProps) => (
  <PickerBar>
    {children}
    <TouchableOpacity accessibilityRole={onPressCount && 'button'} disabled={!onPressCount} style={styles.count} onPress={onPressCount}>
      <Text style={styles.label}>已选择:</Text>
      <Text style={styles.number}>{button.count}人</Text>
      <Icon name="xialajiantou1" size={12} color={theme.color_link} />
    </TouchableOpacity>
    <PickedButton {...button} />
  </PickerBar>
);

const styles = StyleSheet.create({
  count: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 15, color: theme.color_text_paragraph },
  number: { marginHorizontal: 4, fontSize: 15, color: theme.color_link },
  confirm: {
    height: 25,
    minWidth: 90,
    paddingHorizontal: 12,
    borderRadius: 12.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#1AAAF3',
  },
  disabled: { backgroundColor: '#45C9FF', opacity: 0.5 },
  confirmText: { fontSize: 13, color: '#fff' },
});
