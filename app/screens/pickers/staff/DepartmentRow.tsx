import { observer } from 'mobx-react';
import { Image, StyleSheet, Text, TouchableHighlight, View } from 'react-native';
import { theme } from '../../../ui/theme';
import type { ContactSelectorStore } from './ContactSelectorStore';

interface DepartmentRowProps {
  name: string;
  section: number;
  store: ContactSelectorStore;
}

/** Shows and hides the people of a department. */
export const DepartmentRow = observer(({ name, section, store }: DepartmentRowProps) => {
  const isOpen = store.activeSection === section;
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={name}
      aria-expanded={isOpen}
      underlayColor={theme.fill_tap}
      onPress={() => store.onPannelChange(section)}
    >
      <View style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Image source={require('../../../images/contactorIcon.jpg')} style={styles.icon} />
        <Text style={styles.state}>{isOpen ? '收起' : '展开'}</Text>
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
  name: { flex: 1, fontSize: 16, color: theme.color_text_base },
  icon: { width: 15, height: 15 },
  state: { fontSize: 14, color: theme.color_link },
});
