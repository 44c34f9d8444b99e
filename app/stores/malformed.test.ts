/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { when } from 'mobx';
import { malformed } from '../../sandbox/messaging/malformed';
import { service } from '../../sandbox/messaging/service';
import { startMessaging } from '../../sandbox/messaging/testPhone';
import { ConversationUtils } from '../im/ConversationUtils';
import { normaliseMessage } from '../im/normaliseMessage';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import { bubbleOf } from './chatBubbles';
import { IMStore } from './IMStore';

const [ME, OTHER, STRANGER] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  // The SDK writes each content that it can't read.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

afterAll(() => phone.close());

test('10,000 things that only a partner’s own program sends cost nothing but themselves', async () => {
  const { content, attributes } = malformed();
  const { post, create } = service(phone.world);
  const group = phone.people.group({ members: [ME, OTHER, STRANGER], name: '教研组' });
  const texts: string[] = [];
  for (let count = 1; count <= 1000; count++) {
    post(group, { from: STRANGER, data: content() });
    if (count % 50 === 0) phone.people.say(group, OTHER, (texts[texts.length] = `第${count}条`));
  }
  const ids = [group.id];
  for (let count = 1; count <= 1000; count++) {
    const chat = create({ creator: STRANGER, members: [ME, STRANGER], attributes: { ...attributes(), isActive: true } });
    post(chat, { from: STRANGER, data: content() });
    ids.push(chat.id);
  }

  globalThis.userInfo = { userId: ME, name: '我' } as typeof userInfo;
  await IMStore.init();
  const rows = await ChatLocalDb.initConversationModel().selectDataWithIds(ids);
  expect(rows).toHaveLength(ids.length);
  expect(rows[0]).toMatchObject({ name: '教研组', lastMessage: { text: texts.at(-1) } });
  for (const row of rows) {
    expect(ConversationUtils.getConversationName(row)).toEqual(expect.any(String));
    if (row.lastMessage) ConversationUtils.getConversationSummary(row);
  }

  for (let count = 0; count < 100; count++) post(group, { from: STRANGER, data: content() });
  phone.people.say(group, OTHER, (texts[texts.length] = '散会'));
  await when(() => IMStore.conversationList[0].lastMessage?.text === '散会', { timeout: 4000 });

  const conversation = await phone.open(group);
  const parse = (id: string) => velkuIM.IMClient!.Client.parseMessage({ id, cid: group.id, from: STRANGER, timestamp: 1, data: content() });
  const others = await Promise.all(Array.from({ length: 8000 }, (_, index) => parse(`${index}`)));
  const rowOf = (message: (typeof others)[number]) => ChatLocalDb.formatMessage(normaliseMessage(message, conversation));
  await ChatLocalDb.initMessageModel().bulkPutData(others.map(rowOf));
  await ChatLocalDb.syncMessages(conversation);
  const stored = await ChatLocalDb.getSingleChatHistory({ conversation });
  expect(stored).toHaveLength(9100 + texts.length);
  expect(stored.filter(({ from }) => from === OTHER).map(({ text }) => text)).toEqual(texts);
  for (const message of stored) bubbleOf(message, conversation);
}, 60_000);
