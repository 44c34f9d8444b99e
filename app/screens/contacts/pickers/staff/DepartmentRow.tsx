import { observer } from 'mobx-react';
import { Image, StyleSheet, Text } from 'react-native';
import type { StaffGroup } from '../../../../services/parents/InfoLibApi';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import type { StaffListStore } from './StaffListStore';
import { StaffRowFrame } from './StaffRowFrame';

interface DepartmentRowProps {
  group: StaffGroup;
  section: number;
  store: StaffListStore;
  hasCount?: boolean;
}

/** Shows and hides the people of a department. */
export const DepartmentRow = observer(({ group: { dep, count = 0 }, section, store, hasCount }: DepartmentRowProps) => {
  const isOpen = store.activeSection === section;
  return (
    <StaffRowFrame accessibilityRole="button" accessibilityLabel={dep} aria-expanded={isOpen} onPress={() => store.onPannelChange(section)}>
      <Text numberOfLines={1} style={styles.name}>
        {hasCount ? `${dep} (${count})` : dep}
      </Text>
      {hasCount ? (
        <Icon name={isOpen ? 'shangjiantou' : 'xialajiantou1'} size={12} color={theme.color_link} />
      ) : (
        <Image source={require('../../../../images/contactorIcon.jpg')} style={styles.icon} />
      )}
      <Text style={styles.state}>{isOpen ? '收起' : '展开'}</Text>
    </StaffRowFrame>
  );
});

const styles = StyleSheet.create({
  name: { flex: 1, fontSize: 16, lineHeight: 24, color: theme.color_text_base },
  icon: { width: 15, height: 15 },
  state: { fontSize: 14, color: theme.color_link },
});
