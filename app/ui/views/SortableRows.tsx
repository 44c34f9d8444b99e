import { StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedRef, useAnimatedStyle } from 'react-native-reanimated';
import Sortable, { useItemContext } from 'react-native-sortables';
import Svg, { Path } from 'react-native-svg';
import { draggable } from '../../native/draggable';
import { theme } from '../theme';
import { LGButton } from './LGButton';

const RESTING = theme.fill_base;
const DRAGGED = theme.fill_tap;

/** Says that a row can be dragged by this. */
const DragMark = () => (
  <Svg width={16} height={11} viewBox="0 0 16 11">
    <Path d="M0.75 1h14.5M0.75 5.5h14.5M0.75 10h14.5" stroke="#C4C4C4" strokeWidth={1.5} strokeLinecap="round" />
  </Svg>
);

const Row = ({ name }: { name: string }) => {
  const { isActive } = useItemContext();
  const colour = useAnimatedStyle(() => ({ backgroundColor: isActive.value ? DRAGGED : RESTING }));
  return (
    <Animated.View style={[styles.row, colour]}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Sortable.Handle>
        <View accessibilityLabel={`拖动${name}`} style={[styles.handle, draggable]}>
          <DragMark />
        </View>
      </Sortable.Handle>
    </Animated.View>
  );
};

interface SortableRow {
  instId: string;
  name: string;
  order: number;
}

const renderRow = ({ item }: { item: SortableRow }) => <Row name={item.name} />;

interface SortableRowsProps {
  rows: SortableRow[];
  /** Given all rows in their new order whenever one is let go. */
  onSort: (rows: SortableRow[]) => void;
  onConfirm: () => void;
}

export function SortableRows({ rows, onSort, onConfirm }: SortableRowsProps) {
  const list = useAnimatedRef<Animated.ScrollView>();
  return (
    <Animated.ScrollView ref={list} contentContainerStyle={styles.list}>
      <Sortable.Grid
        data={rows}
        keyExtractor={({ instId }) => instId}
        renderItem={renderRow}
        customHandle
        dragActivationDelay={0}
        dragActivationFailOffset={1000}
        overDrag="vertical"
        activeItemScale={1}
        activeItemOpacity={0.5}
        activeItemShadowOpacity={0}
        inactiveItemOpacity={1}
        scrollableRef={list}
        onDragEnd={({ data }) => onSort(data)}
      />
      <LGButton colors={['#1aaaF3', '#45C9FF']} style={styles.button} onPress={onConfirm}>
        确定
      </LGButton>
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 10, paddingBottom: 50 },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    borderBottomWidth: hairlineWidth,
    borderColor: theme.border_color_thin,
  },
  name: { flex: 1, fontSize: 15, color: theme.color_text_base },
  handle: { width: 46, height: 47, alignItems: 'center', justifyContent: 'center' },
  button: { width: '80%', marginTop: 50, alignSelf: 'center' },
});
