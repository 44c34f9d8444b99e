import { PickedPeople } from '../../../../crm/PickedPeople';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import type { PickerParams } from './SelectContactsScreen';

export class SelectedPersonsScreen extends BaseScreen<PickerParams> {
  render() {
    const { isAddMember, newPeople, selectedList, disList, removeMultiPerson } = this.params.selection;
    return <PickedPeople people={isAddMember ? newPeople : selectedList} fixed={disList} onConfirm={removeMultiPerson} />;
  }
}
