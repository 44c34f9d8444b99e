import { useReducer } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';
import { ChoiceMark } from './ChoiceMark';

export interface ChoiceItem {
  id: string | number;
  name: string;
  /** Written by the list. */
  checked?: boolean;
}

interface SingleChoiceListProps<Item extends ChoiceItem> {
  data: Item[];
  callBack: (items: Item[], chosen: Item) => void;
}

/** Names, one of which is chosen. */
export function SingleChoiceList<Item extends ChoiceItem>({ data, callBack }: SingleChoiceListProps<Item>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const choose = (chosen: Item) => {
    for (const item of data) item.checked = item.id === chosen.id;
    redraw();
    callBack(data, chosen);
  };
  return (
    <View style={styles.list}>
      {data.map((item) => (
        <TouchableOpacity
          key={item.id}
          accessibilityRole="radio"
          aria-checked={!!item.checked}
          style={styles.row}
          onPress={() => choose(item)}
        >
          <ChoiceMark chosen={item.checked} />
          <Text style={styles.name}>{item.name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: theme.fill_base },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  name: { flex: 1, fontSize: ios ? 18 : 16, color: theme.color_text_paragraph },
});
