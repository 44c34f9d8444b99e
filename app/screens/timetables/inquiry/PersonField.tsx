import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import type { PickableStudent } from '../../../services/timetables/CourseSearchApi';
import { Icon } from '../../../ui/icons';
import { FieldError, FieldFrame, FieldLabel, fieldLine, shownError, type FieldProps } from '../../../ui/rows/FieldParts';
import { theme } from '../../../ui/theme';

interface PersonFieldProps<Person> extends FieldProps {
  value?: Person;
  onChange?: (person?: Person) => void;
  /** Read by the form around it. */
  rules?: unknown[];
}

interface PersonRowProps extends FieldProps {
  label: string;
  name?: string;
  onPress: () => void;
}

const PersonRow = ({ label, name, onPress, ...field }: PersonRowProps) => (
  <FieldFrame last={field.last}>
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.line} onPress={onPress}>
      <FieldLabel label={label} required />
      <Text numberOfLines={1} style={[styles.name, !name && styles.placeholder]}>
        {name ?? '请选择'}
      </Text>
      <Icon name="youjiantou" size={18} color={theme.color_icon_base} />
    </TouchableOpacity>
    <FieldError messages={shownError({ ...field, showError: true })} />
  </FieldFrame>
);

/** The form row of the teacher whose timetable is looked up. */
export function TeacherPickerField({ value, onChange, ...field }: PersonFieldProps<StaffUser>) {
  const open = () =>
    navigate('ContactSelectorScreen', {
      users: value && [value],
      limitNum: 1,
      title: '是否确定选择',
      callback: (chosen?: StaffUser[]) => onChange?.(chosen?.[0]),
    });
  return <PersonRow {...field} label="教师姓名" name={value?.name} onPress={open} />;
}

/** The same for a student, of one grade if that was chosen before. */
export function StudentPickerField({ grade, value, onChange, ...field }: PersonFieldProps<PickableStudent> & { grade?: string }) {
  return (
    <PersonRow {...field} label="学员姓名" name={value?.name} onPress={() => navigate('StuPickerScreen', { grade, callBack: onChange })} />
  );
}

TeacherPickerField.custom = true;
StudentPickerField.custom = true;

const styles = StyleSheet.create({
  line: fieldLine,
  name: { flex: 1, textAlign: 'right', fontSize: 15, color: theme.color_text_caption },
  placeholder: { color: theme.color_text_placeholder },
});
