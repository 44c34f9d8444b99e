import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { theme } from '../../../../ui/theme';
import type { ContactSelectStore } from './ContactSelectStore';
import type { FoundStaff } from './StaffListStore';

/** Somebody with their department; a star stands before whoever is chosen. */
export const FoundStaffRow = observer(({ found, store }: { found: FoundStaff; store: ContactSelectStore }) => {
  const { userId, name, dep } = found;
  const isLocked = store.isLocked(userId);
  const isChosen = isLocked || store.isSelected(userId);
  return (
    <TouchableHighlight
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={`${name} ${dep}`}
      disabled={isLocked}
      underlayColor={theme.fill_tap}
      onPress={() => store.chooseFound(found)}
    >
      <View style={styles.row}>
        {isChosen && <Text style={[styles.star, isLocked && styles.locked]}>*</Text>}
        <Text numberOfLines={1} style={styles.text}>
          {name} {dep}
        </Text>
      </View>
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  star: { fontSize: 16, color: 'red' },
  locked: { color: '#D8D8D8' },
  text: { flex: 1, fontSize: 16, lineHeight: 24, color: theme.color_text_base },
});
