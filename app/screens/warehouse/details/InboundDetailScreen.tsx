import { BaseScreen } from '../../../navigation/BaseScreen';
import { Drb } from '../api';
import type { InboundSlip } from '../records';
import { RecordStore } from './RecordStore';
import { RecordView } from './RecordView';
import { pictureAndNote, slipRows } from './slipRows';

const rowsOf = (slip: Partial<InboundSlip>) => [...slipRows('入库', slip), ...pictureAndNote(slip)];

/** The parameter is the slip's number. */
export class InboundDetailScreen extends BaseScreen<{ itemId: string }> {
  store = new RecordStore(() => Drb.inboundDetail(this.params.itemId!), '加载中');

  render() {
    return <RecordView store={this.store} rowsOf={rowsOf} />;
  }
}
