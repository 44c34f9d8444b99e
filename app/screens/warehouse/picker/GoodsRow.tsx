import { observer } from 'mobx-react';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { ChoiceMark } from '../../../ui/rows/ChoiceMark';
import { theme } from '../../../ui/theme';
import type { GoodsItem } from '../records';
import type { GoodsPickerStore, GoodsRow } from './GoodsPickerStore';

/** Shows and hides the items of a sort. */
const SortRow = ({ name, isOpen, onPress }: { name: string; isOpen: boolean; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={name} aria-expanded={isOpen} style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={styles.sort}>
      {name}
    </Text>
    <Image source={require('../../../images/contactorIcon.jpg')} style={styles.icon} />
    <Text style={styles.state}>{isOpen ? '收起' : '展开'}</Text>
  </TouchableOpacity>
);

interface ItemRowProps {
  item: GoodsItem;
  /** The item was found by a search, so the row also names its sort. */
  isFound: boolean;
  store: GoodsPickerStore;
}

const ItemRow = observer(({ item, isFound, store }: ItemRowProps) => {
  const isPicked = store.selected?.id === item.id;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isPicked}
      accessibilityLabel={item.name}
      style={styles.row}
      onPress={() => store.onPressItem(item)}
    >
      {isFound ? <Text style={styles.star}>{isPicked && '*'}</Text> : <ChoiceMark chosen={isPicked} />}
      <Text numberOfLines={1} style={styles.item}>
        {isFound ? `${item.name} ${item.sortName}` : item.name}
      </Text>
    </TouchableOpacity>
  );
});

export const GoodsRowView = ({ row, store }: { row: GoodsRow; store: GoodsPickerStore }) =>
  'sort' in row ? (
    <SortRow name={row.sort.name} isOpen={row.isOpen} onPress={() => store.toggleSection(row.section)} />
  ) : (
    <ItemRow {...row} store={store} />
  );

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
  sort: { flex: 1, fontSize: 16, color: theme.color_text_base },
  icon: { width: 15, height: 15 },
  state: { fontSize: 14, color: theme.color_link },
  star: { width: 15, fontSize: 16, textAlign: 'center', color: theme.brand_error },
  item: { flex: 1, marginLeft: 6, fontSize: 15, color: theme.color_text_paragraph },
});
