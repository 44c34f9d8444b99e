import { StyleSheet, Text, View } from 'react-native';
import { TextEntry } from '../../../forms/rows';
import { theme } from '../../../ui/theme';

const LONGEST = 100;
const LINE = 22;

interface ReasonInputProps {
  value?: string;
  /** How high it is at least. */
  rows?: number;
  onChange: (text: string) => void;
}

/** The text field for a reason why something did not go as planned. It grows with its text. */
export const ReasonInput = ({ value = '', rows = 4, onChange }: ReasonInputProps) => (
  <View style={styles.box}>
    <TextEntry
      multiline
      clear
      accessibilityLabel="具体原因"
      placeholder="请输入具体原因，不超过100字"
      maxLength={LONGEST}
      value={value}
      onChange={(text) => onChange(text ?? '')}
      style={[styles.text, { minHeight: rows * LINE + 2 * theme.v_spacing_md }]}
    />
    <Text style={styles.count}>
      {value.length} / {LONGEST}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: theme.h_spacing_lg, paddingBottom: 10, backgroundColor: theme.fill_base },
  text: { textAlignVertical: 'top', lineHeight: LINE, fontSize: 15 },
  count: { alignSelf: 'flex-end', fontSize: 13, color: theme.color_text_caption },
});
