import type { PageReply } from '../services/http/pageReply';
import { RecordStore } from '../ui/loading/RecordStore';

export const SHOWN = 4;

/** The newest records of one kind; the rest stands in a list of its own. */
export class RecentRecordsStore<Row> extends RecordStore<Row[]> {
  constructor(toast: string | null, fetch: () => Promise<PageReply<Row>>) {
    super(toast, async () => (await fetch()).data.slice(0, SHOWN));
  }
}
