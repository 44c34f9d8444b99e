import { BaseScreen } from '../../../navigation/BaseScreen';
import { isStrNull } from '../../../ui/details/formatters';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';
import type { OutboundSlip } from '../records';
import { RecordView } from './RecordView';
import { pictureAndNote, slipRows } from './slipRows';

const rowsOf = (slip: OutboundSlip) => [
  ...slipRows('出库', slip),
  { children: '领用人员', extra: isStrNull(slip.receiptor) },
  ...pictureAndNote(slip),
];

/** The parameter is the slip's number. */
export class OutboundDetailScreen extends BaseScreen<{ itemId: string }> {
  store = new RecordStore('加载中', () => Drb.outboundDetail(this.params.itemId));

  render() {
    return <RecordView store={this.store} rowsOf={rowsOf} />;
  }
}
