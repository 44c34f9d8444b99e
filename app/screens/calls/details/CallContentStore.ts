import { CallRecord } from '../../../services/calls/CallRecord';
import type { CallContent, PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** What was said in one call, as it was written down. */
export class CallContentStore {
  readonly callContent = new RecordStore<CallContent>('数据加载中...', () => this.read());
  /** The content's own id. */
  readonly id: string;

  constructor(
    readonly data: PhoneCallRecord,
    readonly isStu: boolean,
  ) {
    this.id = (isStu ? data.id : data.callRecordId)!;
  }

  read = () => (this.isStu ? CallRecord.getStuCallContent : CallRecord.getCallContent)({ id: this.id });
}
