import { ScrollView, StyleSheet, Text } from 'react-native';
import { type ChoiceItem, SingleChoiceList } from '../rows/SingleChoiceList';
import { ModalAlert } from './ModalAlert';

interface ChoiceAlertOptions<Item> {
  title: string;
  /** The one that is `checked` counts as chosen from the start. */
  data: Item[];
  /** Called at each tap on a name, even if the dialog is cancelled afterwards. */
  onChoose?: (chosen: Item) => void;
  /** Called with undefined when nothing was chosen. */
  onPress: (chosen?: Item) => void;
}

/** Asks which of several names it shall be. */
export function ChoiceAlert<Item extends ChoiceItem>({ title, data, onChoose, onPress }: ChoiceAlertOptions<Item>) {
  ModalAlert({
    title: <Text style={styles.title}>{title}</Text>,
    content: (
      <ScrollView nestedScrollEnabled style={styles.list}>
        <SingleChoiceList data={data} callBack={(_, chosen) => onChoose?.(chosen)} />
      </ScrollView>
    ),
    onPress: () => onPress(data.find(({ checked }) => checked)),
  });
}

const styles = StyleSheet.create({
  title: { fontSize: 16, color: '#4a4a4a' },
  // As wide as the dialog, whose content stands in its middle.
  list: { width: 286, height: 150 },
});
