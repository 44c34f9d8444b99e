import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { FieldError, FieldFrame, FieldLabel, fieldLine, type FieldProps, RowArrow, shownError } from '../../../ui/rows/FieldParts';
import { theme } from '../../../ui/theme';

interface ScoreStudentFieldProps extends FieldProps {
  label: string;
  placeholder: string;
  value?: StudentRecord;
  onChange?: (student: StudentRecord) => void;
}

/** The form row of the student whose score it is. */
export function ScoreStudentField({ label, placeholder, value, onChange, ...field }: ScoreStudentFieldProps) {
  return (
    <FieldFrame last={field.last}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        style={styles.line}
        onPress={() => navigate('ScoreSelectStuScreen', { callBack: onChange })}
      >
        <FieldLabel label={label} required={field.required} />
        <Text numberOfLines={1} style={[styles.name, !value && styles.placeholder]}>
          {value?.name ?? placeholder}
        </Text>
        <RowArrow />
      </TouchableOpacity>
      <FieldError messages={shownError(field)} />
      <View style={[styles.line, styles.number]}>
        <FieldLabel label="学员编号" />
        <Text style={styles.name}>{value?.sn}</Text>
      </View>
    </FieldFrame>
  );
}

ScoreStudentField.custom = true;

const styles = StyleSheet.create({
  line: {
    ...fieldLine,
    gap: theme.h_spacing_md,
  },
  number: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
  name: { flex: 1, textAlign: 'right', fontSize: theme.font_size_heading, color: theme.color_text_base },
  placeholder: { color: theme.color_text_placeholder },
});
