import { action, observable } from 'mobx';
import { newestOnly } from '../services/newestOnly';
import type { PageReply } from '../services/pageReply';
import { tellRefusal } from '../services/tellRefusal';
import { attempt } from '../ui/attempt';

export const SHOWN = 4;

/** The newest records of one kind; the rest stands in a list of its own. */
export class RecentRecordsStore<Row> {
  /** Missing until it is loaded. */
  @observable.ref accessor data: Row[] | undefined;
  private readonly begin = newestOnly();

  constructor(
    /** The text of the loading toast. Without it the records load in the background. */
    private readonly toast: string | null,
    private readonly fetch: () => Promise<PageReply<Row>>,
  ) {}

  load = () => {
    const isNewest = this.begin();
    const work = async () => {
      const { data } = await this.fetch();
      if (isNewest()) this.setData(data.slice(0, SHOWN));
    };
    return this.toast === null ? work().catch(tellRefusal) : attempt(this.toast, work);
  };

  @action private setData(data: Row[]) {
    this.data = data;
  }
}
