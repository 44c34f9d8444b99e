import { observer } from 'mobx-react';
import { createContext, useContext } from 'react';
import { StyleSheet, Text } from 'react-native';
import { theme } from '../theme';

/** Whether the list around a `CountLine` already knows its total. */
export const IsTotalKnown = createContext<() => boolean>(() => true);

/** Shows how many records a list has, or "--" until that is known. */
export const CountLine = observer(({ title, count }: { title: string; count: number }) => {
  const isKnown = useContext(IsTotalKnown);
  return (
    <Text style={styles.line}>
      {title}
      {isKnown() ? count : '--'}
    </Text>
  );
});

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 13,
    color: theme.color_text_caption,
  },
});
