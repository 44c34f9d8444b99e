import { action, observable } from 'mobx';
import { newestOnly } from '../services/newestOnly';
import { LazyRequest } from './attempt';

/** The data of a page that loads it with one call. While it loads again, and if that fails, the page keeps showing what it has. */
export class RecordStore<Data> {
  @observable.ref accessor data: Data | undefined;
  private readonly begin = newestOnly();

  constructor(
    private readonly toast: string,
    private readonly fetch: () => Promise<Data | undefined>,
  ) {}

  load = () => {
    const isNewest = this.begin();
    return LazyRequest(async () => {
      const data = await this.fetch();
      if (isNewest()) this.setData(data);
    }, this.toast);
  };

  @action private setData(data?: Data) {
    this.data = data;
  }
}
