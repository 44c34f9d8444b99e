import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SearchBarView } from '../ui/views/SearchBarView';
import { BackButton } from './BackButton';

/** A search bar in the place of the screen's header. */
export const SearchHeader = (search: ComponentProps<typeof SearchBarView>) => (
  <View style={styles.header}>
    <BackButton />
    <View style={styles.bar}>
      <SearchBarView autoFocus keepsPunctuation {...search} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center' },
  bar: { flex: 1 },
});
