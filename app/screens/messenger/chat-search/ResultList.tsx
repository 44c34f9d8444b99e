import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { RESULT_HEIGHT } from './ResultRow';

interface ResultListProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Shown above the rows unless there are none. */
  title?: string;
  renderEmpty?: () => ReactElement;
}

const TITLE_HEIGHT = 34;
const ROWS_PER_SCREEN = Math.ceil(windowHeight / RESULT_HEIGHT);

/** The suffix stays visible after a long title. */
export const ResultTitle = ({ children, suffix }: { children: string; suffix?: string }) => (
  <View accessibilityRole="header" style={styles.title}>
    <Text numberOfLines={1} style={styles.titleText}>
      {children}
    </Text>
    <Text style={styles.suffix}>{suffix}</Text>
  </View>
);

/** One kind of search results. */
export function ResultList<Row>({ rows, keyOf, renderRow, title, renderEmpty }: ResultListProps<Row>) {
  const start = title ? TITLE_HEIGHT : 0;
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      getItemLayout={(_, index) => ({ index, length: RESULT_HEIGHT, offset: start + RESULT_HEIGHT * index })}
      initialNumToRender={ROWS_PER_SCREEN}
      windowSize={3}
      ListHeaderComponent={title && rows.length ? <ResultTitle>{title}</ResultTitle> : null}
      ListEmptyComponent={renderEmpty}
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode="on-drag"
      style={styles.list}
      contentContainerStyle={rows.length ? styles.rows : styles.empty}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    height: TITLE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_body,
  },
  titleText: { flexShrink: 1, fontSize: 13, color: theme.color_text_caption },
  suffix: { flexShrink: 0, fontSize: 13, color: theme.color_text_caption },
  list: { flex: 1 },
  rows: { paddingBottom: FooterHeight },
  empty: { flexGrow: 1 },
});
