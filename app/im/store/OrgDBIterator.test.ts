import { MsgType } from '../constants';
import { MessageCategoryType } from '../syncTypes';
import { ChatLocalDb } from './ChatLocalDb';
import { OrgDBIterator } from './OrgDBIterator';
import { openConversation, signIn } from './testConversation';

const NOTICES = 50;
let organisations = 0;

beforeAll(signIn);

/** Notices 01 to 50; every fifth is about an approval. */
function newOrganisation() {
  const { conversation, say } = openConversation(`org${++organisations}`);
  for (let number = 1; number <= NOTICES; number++) {
    const functionCategory = number % 5 ? MessageCategoryType.OTHER : MessageCategoryType.AUDIT;
    say(`${conversation.id}:${String(number).padStart(2, '0')}`, number * 1000, {
      type: MsgType.WORK_REMIND,
      actionMessage: { functionCategory },
    });
  }
  return conversation;
}

const numbers = (page: { id: string }[]) => page.map(({ id }) => Number(id.split(':')[1]));
const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

async function readAll(iterator: OrgDBIterator) {
  const pages: number[][] = [];
  for (let done = false; !done;) {
    const page = await iterator.next();
    pages.push(numbers(page.value));
    ({ done } = page);
  }
  return pages;
}

test('notices come in pages, from the newest back, each once', async () => {
  const iterator = new OrgDBIterator({ conversation: newOrganisation() });
  expect(await readAll(iterator)).toEqual([range(36, 50), range(21, 35), range(6, 20), range(1, 5)]);
  expect(await iterator.next()).toEqual({ value: [], done: true });
});

test('of one category', async () => {
  const iterator = new OrgDBIterator({ conversation: newOrganisation(), functionCategory: MessageCategoryType.AUDIT });
  expect(await readAll(iterator)).toEqual([range(1, 10).map((number) => number * 5)]);
});

test.each([
  ['the first page reaches back to a searched notice, and a page further', '30', range(6, 50)],
  ['a searched notice that is gone does not bring the whole history', '99', range(36, 50)],
])('%s', async (_, searched, first) => {
  const conversation = newOrganisation();
  const iterator = new OrgDBIterator({ conversation, searchedMessageId: `${conversation.id}:${searched}` });
  expect(numbers((await iterator.next()).value)).toEqual(first);
  iterator.clearSearchedMessageId();
  expect(numbers((await iterator.next()).value).at(-1)).toBe(first[0] - 1);
});

test('without the service it gives what is stored, and later what was missing between', async () => {
  const conversation = newOrganisation();
  const [newest] = await conversation.queryMessages({ limit: 1 });
  const [old] = await conversation.queryMessages({ limit: 1, startTime: new Date(10_000) });
  for (const notice of [newest, old]) await OrgDBIterator.insertOrgMessage(notice);
  const offline = { ...conversation, queryMessages: () => Promise.reject(new Error('Connection lost')) };
  expect(await readAll(new OrgDBIterator({ conversation: offline }))).toEqual([[9, 50]]);
  expect((await readAll(new OrgDBIterator({ conversation }))).reverse().flat()).toEqual(range(1, 50));
  expect(await ChatLocalDb.syncMessageAt(conversation)).toEqual(new Date(50_000));
});
