import { Picker } from '@ant-design/react-native';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { FieldError, FieldFrame, fieldLine, type FieldProps, RowArrow, shownError } from '../../../ui/rows/FieldParts';
import { theme } from '../../../ui/theme';
import { useWheel } from '../../../ui/wheels/useWheel';

interface PreScheduleWeeksFieldProps extends FieldProps {
  options: { label: string; value: string }[];
  value?: string;
  onChange?: (value: string) => void;
}

/** The form row in which somebody chooses for how many weeks a lesson is planned. */
export function PreScheduleWeeksField({ options, value, onChange, showError = true, ...field }: PreScheduleWeeksFieldProps) {
  const { wheel, isMounted, open } = useWheel();
  const chosen = options.find((option) => option.value === value);
  return (
    <FieldFrame last={field.last}>
      {isMounted && (
        <Picker {...wheel} cols={1} data={options} value={value ? [value] : []} onChange={([weeks]) => onChange?.(String(weeks))} />
      )}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="预排周数" style={styles.line} onPress={open}>
        <Text style={styles.label}>
          预排周数<Text style={styles.note}>(含本次排课所在周)</Text>
        </Text>
        <Text style={[styles.value, !value && styles.placeholder]}>{chosen?.label ?? '请选择'}</Text>
        <RowArrow />
      </TouchableOpacity>
      <FieldError messages={shownError({ ...field, showError })} />
    </FieldFrame>
  );
}

PreScheduleWeeksField.custom = true;

const styles = StyleSheet.create({
  line: { ...fieldLine, gap: 8 },
  label: { flex: 1, fontSize: theme.font_size_heading, color: theme.color_text_base },
  note: { fontSize: 12, color: theme.color_text_caption },
  value: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  placeholder: { color: theme.color_text_placeholder },
});
