import { observer } from 'mobx-react';
import type { MemberInfo } from '../../../../im/messages';
import { PersonRow } from '../../../../ui/people/PersonRow';
import type { SelectContactStore } from './SelectContactStore';

interface PickRowProps {
  selection: SelectContactStore;
  person: MemberInfo;
  /** What the person is called in this list. */
  name: string;
  roles?: string[];
  brief?: string;
}

/** A person who can be picked. */
export const PickRow = observer(({ selection, person, ...rest }: PickRowProps) => (
  <PersonRow
    {...rest}
    avatar={person.avatar}
    checked={selection.has(person.id)}
    onPress={selection.disList.has(person.id) ? undefined : () => selection.toggle(person)}
  />
));
