import { BaseScreen } from '../../../navigation/BaseScreen';
import type { PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { DetailsView } from '../../../ui/details/DetailsView';
import { managedCallRows } from './callRows';

/** A call of the call management, to read. */
export class CallDetailsScreen extends BaseScreen<{ item: PhoneCallRecord }> {
  render() {
    return <DetailsView detailsData={managedCallRows(this.params.item)} />;
  }
}
