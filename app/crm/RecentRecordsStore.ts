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

  load = () => (this.toast === null ? this.loadQuietly() : attempt(this.toast, this.read));

  /** Without a toast, which would swallow a tap that has just begun. */
  loadQuietly = () => this.read().catch(tellRefusal);

  private read = async () => {
    const isNewest = this.begin();
    const { data } = await this.fetch();
    if (isNewest()) this.setData(data.slice(0, SHOWN));
  };

  @action private setData(data: Row[]) {
    this.data = data;
  }
}
