import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { PickerBar } from '../../../ui/people/PickerBar';
import { theme } from '../../../ui/theme';
import { SvgView } from '../../../ui/views/SvgView';

interface ConfirmChoiceBarProps {
  count: number;
  /** Only one can be chosen. */
  single?: boolean;
  isAllChosen: boolean;
  onToggleAll: () => void;
  onConfirm: () => void;
}

/** The bottom of a picker: "全选" if several can be chosen, and the button that confirms the choice. */
export const ConfirmChoiceBar = ({ count, single, isAllChosen, onToggleAll, onConfirm }: ConfirmChoiceBarProps) => (
  <PickerBar>
    {!single && (
      <TouchableOpacity accessibilityRole="checkbox" aria-checked={isAllChosen} style={styles.all} onPress={onToggleAll}>
        <SvgView checked={isAllChosen} />
        <Text style={styles.allText}>全选</Text>
      </TouchableOpacity>
    )}
    <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.confirm} onPress={onConfirm}>
      <LinearGradient colors={['#1aaaF3', '#45C9FF']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.gradient}>
        <Text style={styles.confirmText}>{single ? `确认(${count}/1)` : `确认(${count})`}</Text>
      </LinearGradient>
    </TouchableOpacity>
  </PickerBar>
);

const styles = StyleSheet.create({
  all: { height: '100%', paddingRight: 20, flexDirection: 'row', alignItems: 'center', gap: 6 },
  allText: { fontSize: 15, color: theme.color_text_base },
  confirm: { marginLeft: 'auto', borderRadius: 15, overflow: 'hidden' },
  gradient: { height: 30, minWidth: 90, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  confirmText: { fontSize: 13, color: '#fff' },
});
