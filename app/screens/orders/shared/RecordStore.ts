import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/newestOnly';
import { attempt } from '../../../ui/attempt';
import { LazyRequest } from '../../../ui/loading';

/** What a page shows of the platform. While it is asked for again, the page keeps what it has. */
export class RecordStore<Data> {
  @observable.ref accessor data: Data | undefined;
  private readonly begin = newestOnly();

  constructor(
    private readonly toast: string,
    private readonly fetch: () => Promise<Data | undefined>,
  ) {}

  load = async () => {
    const isNewest = this.begin();
    const work = async () => {
      const data = await this.fetch();
      if (isNewest()) this.setData(data);
    };
    if (this.data) await LazyRequest(work, this.toast);
    else await attempt(this.toast, work);
  };

  @action private setData(data?: Data) {
    this.data = data;
  }
}
