import { ChatLocalDb } from './ChatLocalDb';
import type { HistorySource } from './history';
import type { ConversationRow } from './rows';
import { openConversation, signIn } from './testConversation';

beforeAll(signIn);

async function scrollToTheTop(conversation: HistorySource) {
  const seen: string[] = [];
  for (let before; ;) {
    const page = await ChatLocalDb.loadMessages({ conversation, before });
    if (!page.length) return seen;
    seen.unshift(...page.map(({ id }) => id));
    before = page[0];
  }
}

test('a history is whole in the end, whatever was interrupted, repeated or answered late', async () => {
  for (let seed = 1; seed <= 20; seed++) {
    let state = seed;
    const random = (below: number) => (state = (state * 48271) % 2147483647) % below;
    const { conversation, say, idsAfter } = openConversation(`chat ${seed}`);
    const faulty: HistorySource = {
      ...conversation,
      lastMessageAt: undefined,
      async queryMessages(options) {
        const answer = await conversation.queryMessages(options);
        for (let wait = random(4); wait; wait--) await null;
        if (random(3) === 0) throw new Error('Connection lost');
        // The service may give fewer messages than it has.
        const oldest = random(3) ? answer.at(0) : answer[random(answer.length)];
        return answer.filter(({ timestamp }) => Number(timestamp) >= Number(oldest!.timestamp));
      },
    };
    await ChatLocalDb.initConversationModel().putData({ id: conversation.id } as ConversationRow);
    const running: Promise<unknown>[] = [];
    let [now, cleared] = [1000, 0];
    for (let step = 0; step < 40; step++) {
      for (let count = random(30); count; count--) {
        const message = say(`${seed}-${random(1e6)}-${step}-${count}`, (now += random(2)));
        if (random(3) === 0) running.push(ChatLocalDb.insertMessage(message));
      }
      faulty.lastMessageAt = conversation.lastMessageAt;
      running.push(ChatLocalDb.fetchMissing(faulty, 5 + random(20)).catch(() => {}));
      if (random(3)) await Promise.all(running);
      if (random(25) === 0) {
        cleared = Number(conversation.lastMessageAt ?? 0);
        await ChatLocalDb.deleteAllMessages(conversation);
      }
    }
    await Promise.all(running);
    say(`${seed}-last`, now + 1);
    expect(await scrollToTheTop(conversation)).toEqual(idsAfter(cleared));
  }
});

test('a page has what another question brings while it is read', async () => {
  const { conversation, say, idsAfter } = openConversation('two questions');
  for (let number = 1; number <= 10; number++) say(`line ${number}`, number);
  let answer = () => {};
  const asked = new Promise<void>((resolve) => {
    const queryMessages: HistorySource['queryMessages'] = async (options) => {
      resolve();
      await new Promise<void>((go) => (answer = go));
      return conversation.queryMessages(options);
    };
    void ChatLocalDb.fetchMissing({ ...conversation, queryMessages, lastMessageAt: conversation.lastMessageAt });
  });
  await asked;
  const page = ChatLocalDb.loadMessages({ conversation });
  answer();
  expect((await page).map(({ id }) => id)).toEqual(idsAfter(0));
});

test('a search and the chat behind it fetch each part of the history once', async () => {
  const { conversation, say } = openConversation('large');
  for (let number = 1; number <= 1000; number++) say(`line ${number}`, number);
  let requests = 0;
  const slow: HistorySource = {
    ...conversation,
    lastMessageAt: conversation.lastMessageAt,
    async queryMessages(options) {
      requests++;
      await new Promise((resolve) => setTimeout(resolve, 10));
      return conversation.queryMessages(options);
    },
  };
  await Promise.all([ChatLocalDb.syncMessages(slow), ChatLocalDb.syncMessages(slow)]);
  expect((await ChatLocalDb.getSingleChatHistory({ conversation, keywords: 'line' })).length).toBe(1000);
  expect(requests).toBe(11);
});
