import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Button } from '../../ui/filter/Button';
import { Icon } from '../../ui/icons';
import { CheckMark } from '../../ui/rows/CheckMark';
import { theme } from '../../ui/theme';
import type { InfoPubListStore } from './InfoPubListStore';

/** Under the list: how many parents are ticked, and what is done with them. */
export const SelectionBar = observer(({ store }: { store: InfoPubListStore }) => {
  const { selection, pageData, verb, toggleAll, review, chooseOwner } = store;
  const isAll = selection.hasAll(pageData);
  return (
    <View style={styles.bar}>
      <TouchableOpacity accessibilityRole="checkbox" aria-checked={isAll} style={styles.all} onPress={toggleAll}>
        <CheckMark state={isAll ? 'all' : ''} />
        <Text style={styles.label}>全选</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" style={styles.count} onPress={review}>
        <Text style={styles.label}>已选择:</Text>
        <Text style={styles.number}>{selection.rows.length}人</Text>
        <Icon name="xialajiantou1" size={12} color={theme.color_link} />
      </TouchableOpacity>
      <Button title={verb} style={styles.button} textStyle={styles.buttonText} onPress={chooseOwner} />
    </View>
  );
});

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: theme.h_spacing_lg },
  count: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 15, color: theme.color_text_paragraph },
  number: { marginHorizontal: 4, fontSize: 15, color: theme.color_link },
  button: { width: 65, height: 25, borderRadius: 12.5 },
  buttonText: { fontSize: 13 },
});
