import { observer } from 'mobx-react';
import type { ReactElement, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';
import { UnfinishedHere } from '../ui/views/AskToLeave';
import type { LibraryListStore } from './LibraryListStore';

interface SelectionBarProps {
  store: LibraryListStore<any, any>;
  /** The mark for "全选", drawn like the marks of the rows. */
  renderMark: (isTicked: boolean) => ReactElement;
  /** The buttons that work on the ticked rows. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The bar under a library's list. It shows how many rows are ticked and the buttons that work on them. */
export const SelectionBar = observer(({ store, renderMark, children, style }: SelectionBarProps) => {
  const { selection, pageData, toggleAll, review } = store;
  const isAll = selection.hasAll(pageData);
  return (
    <View style={[styles.bar, style]}>
      <UnfinishedHere when={() => selection.rows.length > 0} />
      <TouchableOpacity accessibilityRole="checkbox" aria-checked={isAll} style={styles.all} onPress={toggleAll}>
        {renderMark(isAll)}
        <Text style={styles.label}>全选</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.count} onPress={review}>
        <Text style={styles.label}>已选择:</Text>
        <Text style={styles.number}>{selection.rows.length}人</Text>
        <Icon name="xialajiantou1" size={10} color={theme.color_link} />
      </TouchableOpacity>
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingRight: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: theme.h_spacing_lg },
  count: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, color: theme.color_text_paragraph },
  number: { marginHorizontal: 2, fontSize: 14, color: theme.color_link },
});
