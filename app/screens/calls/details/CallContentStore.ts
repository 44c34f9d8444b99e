import { action, observable } from 'mobx';
import { CallRecord } from '../../../services/calls/CallRecord';
import type { CallContent, PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { attempt } from '../../../ui/attempt';

/** What was said in one call, as it was written down. */
export class CallContentStore {
  @observable.ref accessor callContent: CallContent | undefined;
  /** The content's own id. */
  readonly id: string;

  constructor(
    readonly data: PhoneCallRecord,
    readonly isStu: boolean,
  ) {
    this.id = (isStu ? data.id : data.callRecordId)!;
  }

  read = () => (this.isStu ? CallRecord.getStuCallContent : CallRecord.getCallContent)({ id: this.id });

  load = () => attempt('数据加载中...', async () => this.setCallContent(await this.read()));

  @action private setCallContent(content: CallContent) {
    this.callContent = content;
  }
}
