import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { isOwnName } from '../../../services/session/userInfo';
import { Drb, type RecordFilter } from '../api';
import type { ChangeRecord, CheckEntry, RecordListOperateType, SlipEntry } from '../records';

const PAGE = 100;

export const slipFacts: (keyof SlipEntry)[] = ['unitPrice', 'count', 'note'];

/** All pages: nobody promises that the newest records come first. */
async function changesOf(filter: RecordFilter) {
  const changes: ChangeRecord[] = [];
  for (let page = 1; ; page += 1) {
    const { total, data } = await Drb.getRecordList(filter, page, PAGE);
    changes.push(...data);
    if (!data.length || changes.length >= total) return changes;
  }
}

/** Books slips or checks of one kind. `read` gives the details of one, which have to say what `facts` names. */
export const bookingOnce = <Entry extends SlipEntry | CheckEntry>(
  operate: RecordListOperateType,
  submit: (entry: Entry) => Promise<unknown>,
  read: (id: string) => Promise<object>,
  facts: (keyof Entry)[],
) =>
  new SentOnce({
    submit,
    list: ({ itemId }: Entry) => changesOf({ itemId, operates: [operate] }),
    isSame: async ({ id, lastModifier }, entry) =>
      isOwnName(lastModifier) && says(await read(id), Object.fromEntries(facts.map((fact) => [fact, entry[fact]]))),
  });
