import { action, observable } from 'mobx';
import { tellRefusal } from '../../services/http/tellRefusal';
import { newestOnly } from '../../services/utils/newestOnly';
import { LazyRequest } from './attempt';

/**
 * The data of a page that loads it with one call. While it loads again, and if that fails, the page keeps showing what it has. A late reply
 * to an earlier load is dropped.
 */
export class RecordStore<Data, Query extends unknown[] = []> {
  @observable.ref accessor data: Data | undefined;
  protected readonly begin = newestOnly();

  constructor(
    /** Without it the data loads in the background. */
    private readonly toast: string | null,
    private readonly fetch: (...query: Query) => Promise<Data | undefined>,
  ) {}

  load = async (...query: Query) => {
    if (this.toast === null) await this.loadQuietly(...query);
    else await LazyRequest(() => this.read(query), this.toast);
  };

  loadQuietly = async (...query: Query) => {
    await this.read(query).catch(tellRefusal);
  };

  private async read(query: Query) {
    const isNewest = this.begin();
    const data = await this.fetch(...query);
    if (isNewest()) this.setData(data);
  }

  @action protected setData(data?: Data) {
    this.data = data;
  }
}
