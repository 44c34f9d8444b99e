import { computed } from 'mobx';
import { observer } from 'mobx-react';
import { type Ref, useCallback, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { Badge } from '../../../ui/views/Badge';
import { FlatList } from '../../../ui/views/FlatList';
import type { ProductSection } from '../api/Commodity';
import type { AddOrderStore } from './AddOrderStore';

const LEFT_WIDTH = 90;
export const SECTION_HEIGHT = 60;

interface SectionRowProps {
  store: AddOrderStore;
  index: number;
  name: string;
  onPress: (index: number) => void;
}

const SectionRow = observer(({ store, index, name, onPress }: SectionRowProps) => {
  const [shown] = useState(() => ({
    isCurrent: computed(() => store.curIndex === index),
    count: computed(() => store.selectionMap[index]?.children.length ?? 0),
  }));
  const isCurrent = shown.isCurrent.get();
  const count = shown.count.get();
  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isCurrent}
      style={[styles.row, isCurrent && styles.current]}
      onPress={() => onPress(index)}
    >
      <View style={[styles.mark, isCurrent && styles.marked]} />
      <Text numberOfLines={2} style={[styles.name, isCurrent && styles.currentName]}>
        {name}
      </Text>
      {count > 0 && <Badge value={count} status="error" />}
    </TouchableOpacity>
  );
});

interface LeftFlatListProps {
  ref: Ref<FlatList>;
  store: AddOrderStore;
  sections: ProductSection[];
  onItemClick: (index: number) => void;
}

/** The kinds of order. */
export function LeftFlatList({ ref, store, sections, onItemClick }: LeftFlatListProps) {
  return (
    <FlatList
      ref={ref}
      data={sections}
      // A row watches the place at which it was first drawn.
      keyExtractor={({ id }, index) => `${index}-${id}`}
      getItemLayout={(_, index) => ({ length: SECTION_HEIGHT, offset: SECTION_HEIGHT * index, index })}
      renderItem={useCallback(
        ({ item, index }: { item: ProductSection; index: number }) => (
          <SectionRow store={store} index={index} name={item.name} onPress={onItemClick} />
        ),
        [store, onItemClick],
      )}
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, width: LEFT_WIDTH, backgroundColor: theme.fill_base },
  row: { height: SECTION_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 2 },
  current: { backgroundColor: theme.fill_body },
  mark: { width: 3, height: 24, marginRight: 5 },
  marked: { backgroundColor: theme.brand_primary },
  name: { flex: 1, fontSize: 12, lineHeight: 17, color: theme.color_text_caption },
  currentName: { color: '#17AAFF' },
});
