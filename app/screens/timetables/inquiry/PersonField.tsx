import { FieldRow } from '../../../forms/rows/FieldRow';
import { PickRow } from '../../../forms/rows/PickRow';
import { navigate } from '../../../navigation/NavigationService';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { type FieldProps, shownError } from '../../../ui/rows/FieldParts';

interface PersonFieldProps<Person> extends FieldProps {
  value?: Person;
  onChange?: (person?: Person) => void;
}

interface PersonRowProps extends FieldProps {
  label: string;
  name?: string;
  onPress: () => void;
}

const PersonRow = ({ label, name, onPress, ...field }: PersonRowProps) => (
  <FieldRow last={field.last} error={shownError({ ...field, showError: true })}>
    <PickRow label={label} required text={name} placeholder="请选择" onPress={onPress} />
  </FieldRow>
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

interface StudentPickerFieldProps extends PersonFieldProps<StudentRecord> {
  /** Id of the grade that was chosen before. */
  grade?: string;
}

/** The same for a student. */
export const StudentPickerField = ({ grade, value, onChange, ...field }: StudentPickerFieldProps) => (
  <PersonRow {...field} label="学员姓名" name={value?.name} onPress={() => navigate('StuPickerScreen', { grade, callBack: onChange })} />
);

TeacherPickerField.custom = true;
StudentPickerField.custom = true;
