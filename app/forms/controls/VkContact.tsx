import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';
import { namesOf } from '../record/shapes';
import { FieldRow, PickRow } from '../rows';

export interface Person {
  userId: string;
  name: string;
  /** The picker adds these two. They are not stored with the form. */
  avatar?: string;
  selected?: boolean;
}

interface PersonsProps extends Pick<EngineServices, 'navigation'> {
  multiple?: boolean;
  /** Which staff the picker lists: 0 for entries, 1 for resignations. */
  status?: number;
}

interface PersonsEntryProps extends PersonsProps {
  route?: string;
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: Person[];
  onChange?: (persons: Person[]) => void;
}

const withoutMarks = ({ avatar: _, selected: __, ...person }: Person): Person => person;

function PersonsEntry({ route, navigation, multiple, status, value, onChange, ...row }: PersonsEntryProps) {
  const open = () =>
    navigation!.navigate(route!, {
      selectedContacts: (value || []).map((person) => ({ ...person, selected: true })),
      status,
      limitNum: multiple ? Number.MAX_VALUE : 1,
      callBack: (persons?: Person[] | null) => onChange?.((persons ?? []).map(withoutMarks)),
    });
  return <PickRow {...row} text={namesOf(value)} onPress={route ? open : undefined} />;
}

type PickerRoute = 'contactSelectScreen' | 'entryOrResignationSelectScreen' | 'selectPersonTopTabScreen';

interface PersonControlProps extends PersonsProps, ControlProps<Person[]>, Pick<EngineServices, PickerRoute> {
  /** The persons to start with. They are used instead of `initialValue`. */
  userInfo?: Person[];
}

/** A row for persons who are chosen on one of the host's screens. */
const personControl = (picker: PickerRoute) =>
  control<PersonControlProps>(function PersonControl(props) {
    const { form, id, initialValue, userInfo = initialValue, rules, last, label, required, placeholder, onChange } = props;
    const entry = { label, required, placeholder, onChange, navigation: props.navigation, multiple: props.multiple, status: props.status };
    return (
      <FieldRow error={form.getFieldError(id)} last={last}>
        {bindField(form, id, userInfo, rules)(<PersonsEntry {...entry} route={props[picker]} />)}
      </FieldRow>
    );
  });

export const VkContact = personControl('contactSelectScreen');

/** Chooses a person who enters or leaves the institution. */
export const StaffField = personControl('entryOrResignationSelectScreen');

/** Chooses somebody among the staff, the parents and the students. */
export const AnyPersonField = personControl('selectPersonTopTabScreen');
