import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { theme } from '../../../../ui/theme';
import type { ContactSelectStore } from './ContactSelectStore';
import type { FoundStaff } from './StaffListStore';
import { StaffRowFrame } from './StaffRowFrame';

/** Somebody with their department. A star marks the people who are chosen. */
export const FoundStaffRow = observer(({ found, store }: { found: FoundStaff; store: ContactSelectStore }) => {
  const { userId, name, dep } = found;
  const isLocked = store.isLocked(userId);
  const isChosen = isLocked || store.isSelected(userId);
  return (
    <StaffRowFrame
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      accessibilityLabel={`${name} ${dep}`}
      disabled={isLocked}
      onPress={() => store.chooseFound(found)}
    >
      {isChosen && <Text style={[styles.star, isLocked && styles.locked]}>*</Text>}
      <Text numberOfLines={1} style={styles.text}>
        {name} {dep}
      </Text>
    </StaffRowFrame>
  );
});

const styles = StyleSheet.create({
  star: { fontSize: 16, color: 'red' },
  locked: { color: '#D8D8D8' },
  text: { flex: 1, fontSize: 16, lineHeight: 24, color: theme.color_text_base },
});
