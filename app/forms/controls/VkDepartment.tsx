import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';
import { namesOf } from '../record/shapes';
import { FieldRow, PickRow } from '../rows';

export interface Department {
  id: string;
  name: string;
}

interface DepartmentsProps extends Pick<EngineServices, 'navigation' | 'departmentSelectScreen'> {
  multiple?: boolean;
}

interface DepartmentsEntryProps extends DepartmentsProps {
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: Department[];
  onChange?: (departments: Department[]) => void;
}

function DepartmentsEntry({ navigation, departmentSelectScreen, multiple = false, value, onChange, ...row }: DepartmentsEntryProps) {
  const open = () =>
    navigation!.navigate(departmentSelectScreen!, {
      selectedDepartments: value || [],
      multiple,
      callBack: (departments?: Department[] | null) => onChange?.(departments ?? []),
    });
  return <PickRow {...row} text={namesOf(value)} onPress={departmentSelectScreen ? open : undefined} />;
}

/** Departments that are chosen on the host's screen. */
export const VkDepartment = control<DepartmentsProps & ControlProps<Department[]>>(function VkDepartment(props) {
  const { form, id, initialValue, rules, last, label, required, placeholder, onChange } = props;
  const { navigation, departmentSelectScreen, multiple } = props;
  const entry = { label, required, placeholder, onChange, navigation, departmentSelectScreen, multiple };
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, initialValue, rules)(<DepartmentsEntry {...entry} />)}
    </FieldRow>
  );
});
