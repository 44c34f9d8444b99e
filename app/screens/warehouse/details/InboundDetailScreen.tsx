import { BaseScreen } from '../../../navigation/BaseScreen';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';
import type { InboundSlip } from '../records';
import { RecordView } from './RecordView';
import { pictureAndNote, slipRows } from './slipRows';

const rowsOf = (slip: InboundSlip) => [...slipRows('入库', slip), ...pictureAndNote(slip)];

/** The parameter is the slip's number. */
export class InboundDetailScreen extends BaseScreen<{ itemId: string }> {
  store = new RecordStore('加载中', () => Drb.inboundDetail(this.params.itemId));

  render() {
    return <RecordView store={this.store} rowsOf={rowsOf} />;
  }
}
