import { MsgType } from '../constants';
import { MessageCategoryType } from '../syncTypes';
import { ChatLocalDb } from './ChatLocalDb';
import { OrgDBIterator } from './OrgDBIterator';
import { openConversation, signIn } from './testConversation';

const NOTICES = 50;
let organisations = 0;

beforeAll(signIn);

/** Notices 01 to 50; every fifth is about an approval. */
function newOrganisation(notices = NOTICES) {
  const { conversation, say } = openConversation(`org${++organisations}`);
  for (let number = 1; number <= notices; number++) {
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
  ['the first page reaches back to a searched notice, and a page further', '30', range(15, 50)],
  ['a searched notice that is gone does not bring the whole history', '99', range(36, 50)],
])('%s', async (_, searched, first) => {
  const conversation = newOrganisation();
  const iterator = new OrgDBIterator({ conversation, searchedMessageId: `${conversation.id}:${searched}` });
  expect(numbers((await iterator.next()).value)).toEqual(first);
  iterator.clearSearchedMessageId();
  expect(numbers((await iterator.next()).value).at(-1)).toBe(first[0] - 1);
});

test('back to notices of long ago it asks the service a few times, and not at all for what the phone has', async () => {
  const conversation = newOrganisation(600);
  const ask = jest.spyOn(conversation, 'queryMessages');
  const from = (iterator: OrgDBIterator, number: number) => iterator.nextWith([`${conversation.id}:${number}`, 'gone']);
  const searched = new OrgDBIterator({ conversation, searchedMessageId: `${conversation.id}:100` });
  expect(numbers((await searched.next()).value)).toEqual(range(85, 600));
  searched.stopSyncAction();
  expect(ask.mock.calls.length).toBeLessThan(8);

  await ChatLocalDb.syncMessages(conversation);
  ask.mockClear();
  const iterator = new OrgDBIterator({ conversation });
  expect(numbers((await iterator.next()).value)).toEqual(range(586, 600));
  expect(numbers((await from(iterator, 50)).value)).toEqual(range(50, 585));
  expect(numbers((await iterator.next()).value)).toEqual(range(35, 49));
  expect(ask).toHaveBeenCalledTimes(1);
});

test('pages that are asked for at once follow each other', async () => {
  const iterator = new OrgDBIterator({ conversation: newOrganisation() });
  const pages = await Promise.all([iterator.next(), iterator.next()]);
  expect(pages.map(({ value }) => numbers(value))).toEqual([range(36, 50), range(21, 35)]);
});

test('deleted notices fill no page', async () => {
  const conversation = newOrganisation();
  for (const notice of await conversation.queryMessages({ limit: 20 }))
    await OrgDBIterator.insertOrgMessage({ ...notice, isDelete: true, updatedAt: new Date() });
  expect(numbers((await new OrgDBIterator({ conversation }).next()).value)).toEqual(range(16, 30));
});

test('what came while the app was closed is there, though the conversation does not tell of it', async () => {
  const { conversation, say } = openConversation('asleep');
  say('asleep:1', 1000, { type: MsgType.WORK_REMIND });
  const before = { ...conversation, lastMessageAt: conversation.lastMessageAt };
  await readAll(new OrgDBIterator({ conversation: before }));
  say('asleep:2', 2000, { type: MsgType.WORK_REMIND });
  expect(await readAll(new OrgDBIterator({ conversation: before }))).toEqual([[1, 2]]);
});

test('without the service it gives what is stored and goes on when that answers; whoever begins anew then misses nothing', async () => {
  const conversation = newOrganisation();
  const [newest] = await conversation.queryMessages({ limit: 1 });
  const [old] = await conversation.queryMessages({ limit: 1, startTime: new Date(10_000) });
  for (const notice of [newest, old]) await OrgDBIterator.insertOrgMessage(notice);
  let ask: typeof conversation.queryMessages = () => Promise.reject(new Error('Connection lost'));
  const iterator = new OrgDBIterator({ conversation: { ...conversation, queryMessages: (options) => ask(options) } });
  const next = async () => {
    const { value, done } = await iterator.next();
    return [numbers(value), done];
  };
  expect([await next(), await next()]).toEqual([
    [[9, 50], false],
    [[], false],
  ]);
  ask = conversation.queryMessages;
  expect(await next()).toEqual([range(1, 8), true]);
  expect((await readAll(new OrgDBIterator({ conversation }))).reverse().flat()).toEqual(range(1, 50));
  expect(await ChatLocalDb.syncMessageAt(conversation)).toEqual(new Date(50_000));
});
