import { StyleSheet, Text, View } from 'react-native';
import { SwitchButton } from '../../../forms';
import { theme } from '../../../ui/theme';

interface SwitchRowProps {
  title: string;
  brief?: string;
  value: boolean;
  /** The switch moves only when the new value has been saved. */
  onChange: (value: boolean) => Promise<unknown>;
}

/** Looks like the component kit's row. That one would put a disabled button around the switch. */
export function SwitchRow({ title, brief, value, onChange }: SwitchRowProps) {
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={styles.text}>
          <Text style={styles.title}>{title}</Text>
          {!!brief && <Text style={styles.brief}>{brief}</Text>}
        </View>
        <SwitchButton accessibilityLabel={title} checked={value} onChange={onChange} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  line: {
    minHeight: theme.list_item_height,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingRight: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  text: { flex: 1 },
  title: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  brief: { marginTop: theme.v_spacing_xs, fontSize: theme.font_size_base, color: theme.color_text_caption },
});
