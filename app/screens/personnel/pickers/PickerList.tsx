import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';

interface PickerListProps<Row> {
  /** Missing until `load` has stored them. */
  data: Row[] | undefined;
  load: () => Promise<unknown>;
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

/** What can be ticked in a picker, above the bar that ends it. */
export const PickerList = <Row,>({ data, load, keyOf, renderRow, style }: PickerListProps<Row>) => (
  <View style={{ flex: 1 }}>
    <Loaded data={data} load={load}>
      {(rows) => (
        <FlatList
          initialNumToRender={30}
          data={rows}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderRow(item)}
          ListEmptyComponent={<EmptyView emptyText="没有找到相关结果" />}
          contentContainerStyle={style}
        />
      )}
    </Loaded>
  </View>
);
