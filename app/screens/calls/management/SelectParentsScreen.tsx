import type { PickedPerson } from '../../../crm/contacts/SelectPersonListStore';
import { SelectPersonListView } from '../../../crm/contacts/SelectPersonListView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { PersonResourceType } from '../../../services/contacts/personKinds';
import { PickerHeader } from './PickerHeader';

interface SelectParentsParams {
  type: PersonResourceType;
  value?: PickedPerson[];
  /** Gets nobody when nobody was chosen. */
  callback: (persons: PickedPerson[], name?: string) => void;
}

/** Chooses the parent whose calls are listed. */
export class SelectParentsScreen extends BaseScreen<SelectParentsParams> {
  private readonly given = this.params.value ?? [];
  private chosen = this.given;

  choose = (persons: PickedPerson[]) => {
    this.chosen = persons;
  };

  confirm = () => this.params.callback(this.chosen, this.chosen[0]?.name);

  render() {
    return (
      <>
        <PickerHeader onConfirm={this.confirm} />
        <SelectPersonListView type={this.params.type} selectedContacts={this.given} callBack={this.choose} />
      </>
    );
  }
}
