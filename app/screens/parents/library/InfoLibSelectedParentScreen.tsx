import { PickedPeople } from '../../../crm/PickedPeople';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { InfoPubRecord } from '../../../services/parents/InfoLibApi';

interface SelectedParentsParams {
  data: InfoPubRecord[];
  callback: (removed: string[]) => void;
}

/** The ticked parents, to take some out again. */
export class InfoLibSelectedParentScreen extends BaseScreen<SelectedParentsParams> {
  people = this.params.data.map(({ id, name }) => ({ id, ...name }));

  render() {
    return <PickedPeople people={this.people} onConfirm={this.params.callback} />;
  }
}
