import { type Ref, useCallback } from 'react';
import { FlatList as NativeList, type FlatListProps, type ListRenderItem } from 'react-native';
import { SafeRow } from './SafeRow';

export type FlatList<Item = any> = NativeList<Item>;

/** React Native's list, in which a record that cannot be drawn costs only its own row. A tap counts also while the keyboard is open. */
export function FlatList<Item>({ renderItem, ...rest }: FlatListProps<Item> & { ref?: Ref<NativeList<Item>> }) {
  const renderRow: ListRenderItem<Item> = useCallback(
    (info) => <SafeRow record={info.item} draw={() => renderItem!(info)} />,
    [renderItem],
  );
  return <NativeList keyboardShouldPersistTaps="handled" {...rest} renderItem={renderRow} />;
}
