import { Picker } from '@ant-design/react-native';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { useWheel } from '../../../ui/wheels/useWheel';

interface PickerViewsProps {
  pickerTitle: string;
  /** The chosen entry's value. */
  initialValue?: string;
  data: { label: string; value: string }[];
  onChangePickerValue: (value: string) => void;
}

/** Chooses one of several options in a filter. */
export function PickerViews({ pickerTitle, initialValue, data, onChangePickerValue }: PickerViewsProps) {
  const { wheel, isMounted, open } = useWheel();
  const chosen = data.find(({ value }) => value === initialValue);
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{pickerTitle}</Text>
      {isMounted && (
        <Picker
          {...wheel}
          data={data}
          cols={1}
          value={chosen ? [chosen.value] : []}
          onOk={([value]) => value && onChangePickerValue(String(value))}
        />
      )}
      <View style={styles.line}>
        <View style={styles.box}>
          <Text numberOfLines={1} style={[styles.name, !chosen && styles.placeholder]}>
            {chosen?.label ?? '子机构选择'}
          </Text>
        </View>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="更换" hitSlop={10} style={styles.change} onPress={open}>
          <Icon name="xiugaifuzhi" size={16} color={theme.brand_primary} />
          <Text style={styles.changeText}>更换</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    padding: theme.h_spacing_lg,
    gap: theme.v_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  title: { fontSize: theme.font_size_subhead, fontWeight: 'bold', color: theme.color_text_paragraph },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  box: { flex: 1, height: 34, justifyContent: 'center', paddingHorizontal: 14, borderRadius: 17, backgroundColor: '#f2f2f2' },
  name: { fontSize: 13, color: theme.color_text_paragraph },
  placeholder: { color: theme.color_text_placeholder },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  changeText: { fontSize: 14, color: theme.brand_primary },
});
