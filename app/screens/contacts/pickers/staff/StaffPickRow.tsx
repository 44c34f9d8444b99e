import { observer } from 'mobx-react';
import type { StaffUser } from '../../../../services/parents/InfoLibApi';
import { PersonRow } from '../../../../ui/people/PersonRow';
import type { StaffListStore } from './StaffListStore';

interface StaffPickRowProps {
  user: StaffUser;
  store: StaffListStore;
  /** The person cannot be dropped. */
  locked?: boolean;
}

export const StaffPickRow = observer(({ user: { userId, name, avatar }, store, locked }: StaffPickRowProps) => (
  <PersonRow
    avatar={avatar}
    name={name}
    exclusive={store.params.limitNum === 1}
    locked={locked}
    checked={locked || store.isSelected(userId)}
    onPress={locked ? undefined : () => store.changeSelected(userId)}
  />
));
