import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../../../ui/theme';

export interface SheetAction {
  title: string;
  color: string;
  onPress: () => unknown;
}

/** What can be done with what a sheet shows. */
export const SheetActions = ({ actions }: { actions: SheetAction[] }) =>
  actions.length ? (
    <View style={styles.row}>
      {actions.map(({ title, color, onPress }) => (
        <TouchableOpacity key={title} accessibilityRole="button" style={styles.action} onPress={() => void onPress()}>
          <Text style={[styles.title, { color }]}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  action: { flex: 1, minHeight: 50, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16 },
});
