import { observer } from 'mobx-react';
import type { StaffUser } from '../../../services/InfoLibApi';
import { PersonRow } from '../../../ui/people/PersonRow';
import type { ContactSelectorStore } from './ContactSelectorStore';

interface StaffPickRowProps {
  user: StaffUser;
  exclusive: boolean;
  store: ContactSelectorStore;
}

export const StaffPickRow = observer(({ user: { userId, name, avatar }, exclusive, store }: StaffPickRowProps) => (
  <PersonRow
    avatar={avatar}
    name={name}
    exclusive={exclusive}
    checked={store.isSelected(userId)}
    onPress={() => store.changeSelected(userId)}
  />
));
