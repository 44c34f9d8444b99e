import { PickedPeople } from '../../../../crm/PickedPeople';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import type { StaffUser } from '../../../../services/parents/InfoLibApi';

interface ContactSelectedParams {
  data: StaffUser[];
  callback: (removed: string[]) => void;
}

export class ContactSelectedScreen extends BaseScreen<ContactSelectedParams> {
  people = this.params.data.map(({ userId, name, avatar }) => ({ id: userId, name, avatar }));

  render() {
    return <PickedPeople people={this.people} onConfirm={this.params.callback} />;
  }
}
