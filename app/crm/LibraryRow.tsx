import type { ReactElement } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../ui/theme';

export const LIBRARY_ROW_HEIGHT = 65;

interface LibraryRowProps {
  name: string;
  owner?: string;
  /** Short texts at the right of the row, one under the other. */
  facts: string[];
  isTicked: boolean;
  /** The mark with which the user ticks the row. */
  mark: ReactElement;
  onTick: () => void;
  /** A tap on this part opens the detail. */
  picture?: ReactElement;
  onOpen: () => void;
}

/** A person's row in a library. A tap on the mark ticks it, a tap elsewhere opens the detail. */
export const LibraryRow = ({ name, owner, facts, isTicked, mark, onTick, picture, onOpen }: LibraryRowProps) => (
  <View style={styles.row}>
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isTicked}
      accessibilityLabel={`选择${name}`}
      style={styles.choice}
      onPress={onTick}
    >
      {mark}
    </TouchableOpacity>
    <TouchableOpacity accessibilityRole="button" style={styles.person} onPress={onOpen}>
      {picture}
      <View style={styles.who}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {!!owner && (
          <Text numberOfLines={1} style={styles.owner}>
            {owner}
          </Text>
        )}
      </View>
      <View style={styles.facts}>
        {facts.map((fact, index) => (
          <Text key={index} style={styles.fact}>
            {fact}
          </Text>
        ))}
      </View>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  row: { height: LIBRARY_ROW_HEIGHT, flexDirection: 'row', backgroundColor: theme.fill_base },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: theme.h_spacing_lg, paddingRight: 10 },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingRight: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  who: { flex: 1, gap: 4 },
  name: { fontSize: 16, color: theme.color_text_base },
  owner: { fontSize: 11, color: theme.color_text_caption },
  facts: { alignItems: 'flex-end', gap: 6 },
  fact: { fontSize: 12, color: theme.color_text_caption },
});
