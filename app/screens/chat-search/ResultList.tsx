import type { ReactElement } from 'react';
import { FlatList, StyleSheet, Text } from 'react-native';
import { theme } from '../../ui/theme';
import { RESULT_HEIGHT } from './ResultRow';

interface ResultListProps<Row> {
  rows: readonly Row[];
  keyOf: (row: Row) => string;
  renderRow: (row: Row) => ReactElement;
  /** Above the rows, where there are any. */
  title?: string;
  renderEmpty?: () => ReactElement;
}

const TITLE_HEIGHT = 34;
const ROWS_PER_SCREEN = Math.ceil(windowHeight / RESULT_HEIGHT);

export const ResultTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
    {children}
  </Text>
);

/** Results of one kind, however many. */
export function ResultList<Row>({ rows, keyOf, renderRow, title, renderEmpty }: ResultListProps<Row>) {
  const start = title ? TITLE_HEIGHT : 0;
  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={({ item }) => renderRow(item)}
      getItemLayout={(_, index) => ({ index, length: RESULT_HEIGHT, offset: start + RESULT_HEIGHT * index })}
      initialNumToRender={ROWS_PER_SCREEN}
      windowSize={7}
      ListHeaderComponent={title && rows.length ? <ResultTitle>{title}</ResultTitle> : null}
      ListEmptyComponent={renderEmpty}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
      contentContainerStyle={rows.length ? styles.rows : styles.empty}
    />
  );
}

const styles = StyleSheet.create({
  title: {
    height: TITLE_HEIGHT,
    lineHeight: TITLE_HEIGHT,
    paddingHorizontal: theme.h_spacing_lg,
    fontSize: 13,
    color: theme.color_text_caption,
    backgroundColor: theme.fill_body,
  },
  list: { flex: 1 },
  rows: { paddingBottom: FooterHeight },
  empty: { flexGrow: 1 },
});
