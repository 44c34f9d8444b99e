import { Image, StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';

const MARK = 9;

export interface FieldLabelProps {
  label?: string;
  /** A picture to show in place of the text, when it is an HTTPS address. */
  icon?: string;
  required?: boolean;
}

/** The mark stands in the margin, so that labels with and without it are aligned. */
export function FieldLabel({ label = '', icon, required = false }: FieldLabelProps) {
  const picture = icon && /^https:/i.test(icon);
  return (
    <View style={[styles.label, { maxWidth: windowWidth * 0.4 }]}>
      <Image source={require('../../images/required.png')} style={[styles.mark, { height: required ? MARK : 0 }]} />
      {picture ? <Image source={{ uri: icon }} style={styles.icon} /> : <Text style={styles.text}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: -MARK,
    marginRight: theme.h_spacing_md,
    paddingVertical: theme.v_spacing_sm,
  },
  mark: { width: MARK },
  icon: { width: 30, height: 30 },
  text: { flexShrink: 1, color: theme.color_text_base, fontSize: theme.font_size_heading },
});
