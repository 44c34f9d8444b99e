import { action, observable } from 'mobx';
import { RecordGone } from '../../services/http/refusal';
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

  /** Tells whether there was an answer, and whether it was that the record is gone. */
  load = async (...query: Query) => {
    if (this.toast === null) return this.loadQuietly(...query);
    let isGone = false;
    const isRead = await LazyRequest(async () => void (isGone = await this.read(query)), this.toast);
    return { isRead, isGone };
  };

  loadQuietly = async (...query: Query) => {
    const isGone = await this.read(query).catch((error) => void tellRefusal(error));
    return { isRead: isGone !== undefined, isGone: !!isGone };
  };

  private async read(query: Query) {
    const isNewest = this.begin();
    try {
      const data = await this.fetch(...query);
      if (isNewest()) this.setData(data);
    } catch (error) {
      if (!(error instanceof RecordGone)) throw error;
      if (isNewest()) this.setData(undefined);
      return true;
    }
    return false;
  }

  @action protected setData(data?: Data) {
    this.data = data;
  }
}
