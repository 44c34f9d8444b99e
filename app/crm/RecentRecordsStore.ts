import { action, observable } from 'mobx';
import { newestOnly } from '../services/newestOnly';
import type { PageReply } from '../services/pageReply';
import { attempt } from '../ui/attempt';

export const SHOWN = 4;

/** The newest records of one kind; the rest stands in a list of its own. */
export class RecentRecordsStore<Row> {
  @observable.ref accessor data: Row[] = [];
  private readonly begin = newestOnly();

  constructor(
    private readonly toast: string,
    private readonly fetch: () => Promise<PageReply<Row>>,
  ) {}

  load = () => {
    const isNewest = this.begin();
    return attempt(this.toast, async () => {
      const { data } = await this.fetch();
      if (isNewest()) this.setData(data.slice(0, SHOWN));
    });
  };

  @action private setData(data: Row[]) {
    this.data = data;
  }
}
