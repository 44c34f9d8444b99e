import { StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { type ClassSize, readWhole } from './PreScheduleEditStore';

interface BoundProps {
  value?: number;
  placeholder: string;
  onChange: (value?: number) => void;
}

const Bound = ({ value, placeholder, onChange }: BoundProps) => (
  <TextInput
    accessibilityLabel={placeholder}
    keyboardType="number-pad"
    placeholder={placeholder}
    placeholderTextColor={theme.color_text_placeholder}
    value={value === undefined ? '' : String(value)}
    onChangeText={(text) => onChange(readWhole(text))}
    style={styles.input}
  />
);

interface ClassSizeRowProps {
  size: ClassSize;
  onMin: (value?: number) => void;
  onMax: (value?: number) => void;
  onDelete: () => void;
}

/** From how many to how many children a class group may have. */
export const ClassSizeRow = ({ size: { min, max, errorText }, onMin, onMax, onDelete }: ClassSizeRowProps) => (
  <View>
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="删除人数范围" hitSlop={12} onPress={onDelete}>
        <Icon name="jian" size={20} />
      </TouchableOpacity>
      <Bound value={min} placeholder="请输入最少人数" onChange={onMin} />
      <View style={styles.dash} />
      <Bound value={max} placeholder="请输入最多人数" onChange={onMax} />
    </View>
    {!!errorText && <Text style={styles.error}>{errorText}</Text>}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 36,
    padding: 0,
    borderRadius: 18,
    backgroundColor: '#f2f2f2',
    fontSize: 14,
    textAlign: 'center',
    color: theme.color_text_base,
  },
  dash: { width: 10, height: 1, backgroundColor: theme.color_text_placeholder },
  error: { marginTop: 4, marginLeft: 28, fontSize: 12, color: theme.brand_error },
});
