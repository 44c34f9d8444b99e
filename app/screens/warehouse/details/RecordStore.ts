import { action, observable } from 'mobx';
import { attempt } from '../../../ui/attempt';

/** One record to be read. */
export class RecordStore<Reply extends object> {
  @observable.ref accessor record: Partial<Reply> = {};
  @observable accessor hasFailed = false;

  constructor(
    private readonly fetch: () => Promise<Reply>,
    private readonly loadingText: string,
  ) {}

  load = async () => {
    this.setFailed(false);
    const isLoaded = await attempt(this.loadingText, async () => this.setRecord(await this.fetch()));
    this.setFailed(!isLoaded);
  };

  @action private setRecord(record: Reply) {
    this.record = record;
  }

  @action private setFailed(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }
}
