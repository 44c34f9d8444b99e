import type { LayoutChangeEvent } from 'react-native';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon, type IconName } from '../icons';
import type { TabBarLook, TabPages } from './useTabFollower';

interface TabProps extends TabPages, TabBarLook {
  title: string;
  index: number;
  color: string;
  icon?: IconName;
  onLayout: (event: LayoutChangeEvent) => void;
}

export function Tab({ title, index, color, icon, activeTab, goToPage, renderTab, textStyle, tabStyle, onLayout }: TabProps) {
  const active = index === activeTab;
  if (renderTab) return renderTab(title, index, active, goToPage, onLayout);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-selected={active}
      style={[styles.tab, tabStyle]}
      onPress={() => goToPage(index)}
      onLayout={onLayout}
    >
      {icon && <Icon name={icon} size={21} />}
      <Text numberOfLines={1} style={[styles.title, { color }, textStyle, active && styles.active]}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  title: { fontSize: 15 },
  active: { fontWeight: 'bold' },
});
