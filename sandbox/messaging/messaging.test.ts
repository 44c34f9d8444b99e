/** @jest-environment ./sandbox/connectedEnvironment.ts */
import type { IMClientWrapper } from '../../app/im/IMClientWrapper';
import { MsgType } from '../../app/im/constants';
import type { Conversation } from '../../app/im/Conversation';
import { service } from './service';
import { startMessaging } from './testPhone';

const [ME, OTHER, THIRD] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;
let client: IMClientWrapper;

beforeAll(async () => {
  phone = await startMessaging();
  client = await phone.signIn(ME);
});

afterAll(() => phone.close());

const newGroup = (members = [ME, OTHER, THIRD]) => phone.people.group({ members });
const open = async ({ id }: { id: string }) => (await client.getConversation(id, true))!;
const textsOf = async (conversation: Conversation) => (await conversation.getAllMessages()).map(({ text }) => text);
/** The payload of the next event that passes. */
const next = (event: Parameters<IMClientWrapper['on']>[0], passes: (...payload: any[]) => boolean = () => true) =>
  new Promise<any[]>((resolve) => {
    const handler = (...payload: any[]) => {
      if (!passes(...payload)) return;
      client.off(event, handler);
      resolve(payload);
    };
    client.on(event, handler);
  });

describe('a link that drops', () => {
  test.each([
    ['before the service has the message', false],
    ['before the answer of the service', true],
  ])('%s loses and doubles nothing, and keeps the order', async (_, arrives) => {
    const conversation = await open(newGroup());
    const { post } = service(phone.world);
    jest.spyOn(service(phone.world), 'post').mockImplementationOnce((...call) => {
      phone.people.cut(ME);
      return arrives ? post.apply(service(phone.world), call) : ({} as ReturnType<typeof post>);
    });
    const sent = await Promise.all(['一', '二', '三'].map((content) => conversation.appSend({ type: MsgType.TEXT, content })));
    expect(sent.map((message) => message!.status)).toEqual(['sent', 'sent', 'sent']);
    expect(await textsOf(conversation)).toEqual(['一', '二', '三']);
  });

  test('brings back what happened meanwhile', async () => {
    const group = newGroup();
    const said = phone.people.say(group, OTHER, '删掉的话');
    await open(group);
    phone.people.cut(ME, 100);
    const other = newGroup();
    phone.people.say(other, OTHER, '欢迎');
    service(phone.world).recall(group, said);

    const isOther = ({ id }: { id: string }) => id === other.id;
    const [, [unread], [recalled]] = await Promise.all([
      next('invited', (_, conversation) => isOther(conversation)),
      next('unreadmessagescountupdate', (conversations) => conversations.some(isOther)),
      next('messagerecall'),
    ]);
    expect(unread.find(isOther)).toMatchObject({ unreadMessagesCount: 1, lastMessage: { text: '欢迎' } });
    expect(recalled).toMatchObject({ id: said.id, type: MsgType.RECALL });
  });
});

describe('the history', () => {
  const HOUR = 3_600_000;
  const start = Date.now() - 10 * HOUR;
  let conversation: Conversation;

  beforeAll(async () => {
    const group = phone.people.group({ members: [ME, OTHER], at: start });
    for (let hour = 1; hour <= 6; hour++) {
      const content = hour === 4 ? { _lctype: MsgType.NOTIFICATION, text: '4', isActive: true } : String(hour);
      phone.people.say(group, OTHER, content, { timestamp: start + hour * HOUR });
    }
    conversation = await open(group);
  });

  const at = (hour: number) => new Date(start + hour * HOUR);

  test.each([
    ['the newest first', { limit: 2 }, '56'],
    ['older than a time', { startTime: at(4), limit: 2 }, '23'],
    ['back to a time', { endTime: at(3) }, '456'],
    ['between two times', { startTime: at(6), endTime: at(2) }, '345'],
    ['from a time on towards now', { startTime: at(2), endTime: at(6) }, '345'],
    ['of one type', { type: MsgType.NOTIFICATION }, '4'],
    ['of a time at which nothing was said', { startTime: at(1) }, ''],
  ])('is read %s', async (_, options, expected) => {
    expect((await conversation.queryMessages(options)).map(({ text }) => text).join('')).toBe(expected);
  });

  test('comes in pages, each older than the one before', async () => {
    const pages = conversation.loadMoreMessage({ limit: 4 });
    const read = async () => {
      const { value, done } = await pages.next();
      return [value.map(({ text }) => text).join(''), done];
    };
    expect([await read(), await read(), await read()]).toEqual([
      ['3456', false],
      ['12', true],
      ['', true],
    ]);
  });

  test('is closed to strangers', async () => {
    const secret = phone.people.chat(OTHER, THIRD);
    phone.people.say(secret, OTHER, '只有我们知道');
    const seen = await open(secret);
    expect(seen.lastMessage).toBeUndefined();
    await expect(seen.queryMessages()).rejects.toThrow('CONVERSATION_LOG_REJECTED');
    await expect(seen.appSend({ type: MsgType.TEXT, content: '你好' })).rejects.toThrow('INVALID_MESSAGING_TARGET');
    await expect(seen.set('name', '改名')).rejects.toThrow('CONVERSATION_UPDATE_REJECTED');
  });
});

test('what was read without a link is told when the link is back', async () => {
  const group = newGroup();
  const conversation = await open(group);
  const counted = next('unreadmessagescountupdate');
  phone.people.say(group, OTHER, '在吗', { mentionList: [ME] });
  await counted;
  expect(await open(group)).toMatchObject({ unreadMessagesCount: 1, unreadMessagesMentioned: true });

  const back = phone.reconnected();
  phone.people.cut(ME);
  await next('disconnect');
  await conversation.read();
  await back;
  await next('unreadmessagescountupdate', ([{ id }]) => id === group.id);
  expect((await open(group)).unreadMessagesCount).toBe(0);
  await new Promise((resolve) => setTimeout(resolve, 1000));
  expect(service(phone.world).countsOf(group, ME).unread).toBe(0);
});

test('two phones of one person follow each other', async () => {
  const group = newGroup();
  phone.people.say(group, OTHER, '在吗');
  const other = await phone.otherPhone(ME);
  const chatThere = await other.getConversation(group.id);
  const chatHere = await open(group);

  const read = next('unreadmessagescountupdate', ([{ id, unreadMessagesCount }]) => id === group.id && !unreadMessagesCount);
  await chatThere.read();
  await read;

  const refreshed = new Promise((resolve) => other.on('conversationinfoupdated', resolve));
  await chatHere.set('refresh', '5');
  expect(await refreshed).toMatchObject({ attributes: { refresh: '5' }, updatedBy: ME });
  await other.close();
});

describe('members', () => {
  test('two people who add somebody at the same time keep both entries', async () => {
    const group = phone.people.group({ members: [ME, OTHER] });
    const [one, two] = await Promise.all([open(group), open(group)]);
    const add = (conversation: Conversation, id: string) =>
      conversation.add({ clientIds: [id], memberInfo: [{ id, name: id }], invitor: userInfo! });
    await Promise.all([add(one, 'u0027'), add(two, 'u0026')]);
    const { members, memberInfo } = await open(group);
    expect([...members].sort()).toEqual(['u0026', 'u0027', OTHER, ME]);
    expect(memberInfo!.map(({ id }) => id).sort()).toEqual(['u0026', 'u0027', OTHER, ME]);
  });

  test('somebody who could not be added has no entry, and the caller hears of it', async () => {
    const group = phone.people.group({ members: [ME, OTHER] });
    group.blocked.add('u0027');
    const conversation = await open(group);
    const clientIds = ['u0026', 'u0027'];
    const memberInfo = clientIds.map((id) => ({ id, name: id }));
    await expect(conversation.add({ clientIds, memberInfo, invitor: userInfo! })).rejects.toMatchObject({ clientIds: ['u0027'] });
    expect((await open(group)).memberInfo!.map(({ id }) => id)).toEqual([ME, OTHER, 'u0026']);
  });
});

test('an attribute that was refused does not travel with the next one', async () => {
  const group = newGroup([OTHER, ME]);
  const conversation = await open(group);
  jest.spyOn(service(phone.world), 'update').mockImplementationOnce(() => {
    throw new Error('out of order');
  });
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  await expect(conversation.set('managers', [])).rejects.toThrow();
  await conversation.set('refresh', '1');
  expect(group.attributes).toMatchObject({ managers: [OTHER], refresh: '1' });
});

test('a chat that exists already keeps what the service knows of it', async () => {
  const chat = phone.people.chat(ME, OTHER);
  chat.attributes.requestUserList = ['u0001'];
  const opened = await client.createConversation({ members: [OTHER], memberInfo: [] });
  expect(opened).toMatchObject({ id: chat.id, requestUserList: ['u0001'] });
  expect(opened.memberInfo).toHaveLength(2);
});
