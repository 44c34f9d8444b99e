/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { MsgType } from '../../app/im/constants';
import { ConversationUtils } from '../../app/im/ConversationUtils';
import { excessOf } from '../../app/im/serviceLimits';
import { links } from './links';
import { service } from './service';
import { startMessaging } from './testPhone';

const [ME, OTHER] = ['u0030', 'u0029'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

const newGroup = () => phone.people.group({ members: [ME, OTHER, 'u0028'] });

describe('a link that drops', () => {
  test.each([
    ['before the service has the message', false],
    ['before the answer of the service', true],
  ])('%s loses and doubles nothing, and keeps the order', async (_, arrives) => {
    const conversation = await phone.open(newGroup());
    const { post } = service(phone.world);
    jest.spyOn(service(phone.world), 'post').mockImplementationOnce((...call) => {
      phone.people.cut(ME);
      return arrives ? post.apply(service(phone.world), call) : ({} as ReturnType<typeof post>);
    });
    const sent = await Promise.all(['一', '二', '三'].map((content) => conversation.appSend({ type: MsgType.TEXT, content })));
    expect(sent.map((message) => message!.status)).toEqual(['sent', 'sent', 'sent']);
    const history = await conversation.getAllMessages();
    expect(history.map(({ text }) => text)).toEqual(['一', '二', '三']);
  });

  test('costs no second copy of a message after which a whole school has written', async () => {
    const group = newGroup();
    const conversation = await phone.open(group);
    const { post } = service(phone.world);
    jest.spyOn(service(phone.world), 'post').mockImplementationOnce((...call) => {
      phone.people.cut(ME);
      const sent = post.apply(service(phone.world), call);
      for (let count = 0; count < 250; count++) phone.people.say(group, OTHER, '收到');
      return sent;
    });
    await conversation.appSend({ type: MsgType.TEXT, content: '明天放假' });
    expect(group.messages.filter(({ from }) => from === ME)).toHaveLength(1);
  });

  test('brings back what happened meanwhile', async () => {
    const group = newGroup();
    const said = phone.people.say(group, OTHER, '删掉的话');
    await phone.open(group);
    phone.people.cut(ME, 100);
    const other = newGroup();
    phone.people.say(other, OTHER, '欢迎');
    service(phone.world).recall(group, said);

    const isOther = ({ id }: { id: string }) => id === other.id;
    const [, [unread], [recalled]] = await Promise.all([
      phone.next('invited', (_, conversation) => isOther(conversation)),
      phone.next('unreadmessagescountupdate', (conversations) => conversations.some(isOther)),
      phone.next('messagerecall'),
    ]);
    expect(unread.find(isOther)).toMatchObject({ unreadMessagesCount: 1, lastMessage: { text: '欢迎' } });
    expect(recalled).toMatchObject({ id: said.id, type: MsgType.RECALL });
  });
});

test('a message that is too long for the service is refused, and the link stays', async () => {
  const group = newGroup();
  const conversation = await phone.open(group);
  const dropped = jest.fn();
  velkuIM.IMClient!.on('disconnect', dropped);
  const fits = '好'.repeat(1550);
  const sent = ['好'.repeat(1700), fits].map((content) => conversation.appSend({ type: MsgType.TEXT, content }));
  await expect(sent[0]).rejects.toThrow('too long');
  expect(await sent[1]).toMatchObject({ text: fits });
  expect([excessOf(fits), excessOf('好'.repeat(1700)) > 0]).toEqual([0, true]);
  expect(dropped).not.toHaveBeenCalled();
});

test('whoever looks through many chats in a minute gets into each of them', async () => {
  const groups = Array.from({ length: 40 }, newGroup);
  for (const { id } of groups) expect(await ConversationUtils.getOwnConversation(id)).toMatchObject({ id });
});

const pause = (time = 0) => new Promise((resolve) => setTimeout(resolve, time));

async function flicker() {
  for (let times = 3; times; times--) {
    velkuIM.IM!.pause();
    velkuIM.IM!.resume();
    await pause();
  }
}

test.each([
  ['the service turned it away at first', async () => phone.people.cut(ME, 1500)],
  ['the network came and went while it was made', flicker],
])('a link that is back has its session, also when %s', async (_, drop) => {
  const back = phone.next('reconnect');
  await drop();
  await back;
  await pause(300);
  expect(await velkuIM.IMClient!.getAttributes(['none'])).toEqual([]);
  expect(phone.people.connections(ME)).toBe(1);
});

describe('a link that falls silent without closing', () => {
  test('is replaced when a question has no answer, which is then asked again', async () => {
    const group = newGroup();
    phone.people.fallSilent(ME);
    expect(await ConversationUtils.getConversationById(group.id)).toMatchObject({ id: group.id });
  });

  test('is not one on which the service leaves a question open', async () => {
    const conversation = (await ConversationUtils.getConversationById(newGroup().id))!;
    const limit = jest.spyOn(links(phone.world), 'hears').mockReturnValue(false);
    const dropped = jest.fn();
    velkuIM.IMClient!.on('disconnect', dropped);
    conversation.queryMessages().catch(() => {});
    await pause(6000);
    expect(dropped).not.toHaveBeenCalled();
    limit.mockRestore();
    velkuIM.IMClient!.off('disconnect', dropped);
  });

  test('loses no message', async () => {
    const conversation = (await ConversationUtils.getConversationById(newGroup().id))!;
    phone.people.fallSilent(ME);
    await conversation.appSend({ type: MsgType.TEXT, content: '一' });
    expect((await conversation.getAllMessages()).map(({ text }) => text)).toEqual(['一']);
  });
});

test('what was read without a link is told when the link is back', async () => {
  const group = newGroup();
  const conversation = await phone.open(group);
  const counted = phone.next('unreadmessagescountupdate');
  phone.people.say(group, OTHER, '在吗', { mentionList: [ME] });
  await counted;
  expect(await phone.open(group)).toMatchObject({ unreadMessagesCount: 1, unreadMessagesMentioned: true });

  const back = phone.next('reconnect');
  phone.people.cut(ME);
  await phone.next('disconnect');
  await conversation.read();
  await back;
  await phone.next('unreadmessagescountupdate', ([{ id }]) => id === group.id);
  expect((await phone.open(group)).unreadMessagesCount).toBe(0);
  await pause(1000);
  expect(service(phone.world).countsOf(group, ME).unread).toBe(0);
});

test('what was taken back while the app was closed goes from this phone too', async () => {
  const group = newGroup();
  const said = phone.people.say(group, OTHER, '说错了');
  await velkuIM.IMClient!.close();
  service(phone.world).recall(group, said);
  await phone.signIn(ME);
  expect((await phone.next('messagerecall'))[0]).toMatchObject({ id: said.id, cid: group.id });
});

test('who logs out while the link drops is not there again when it is back', async () => {
  const closed = velkuIM.IMClient!.close().catch(() => {});
  phone.people.cut(ME);
  await closed;
  await pause(1500);
  expect(phone.people.connections(ME)).toBe(0);
  await phone.signIn(ME);
});

test('two phones of one person follow each other', async () => {
  const group = newGroup();
  phone.people.say(group, OTHER, '在吗');
  const other = await phone.otherPhone(ME);
  const chatThere = await other.getConversation(group.id);
  const chatHere = await phone.open(group);

  const read = phone.next('unreadmessagescountupdate', ([{ id, unreadMessagesCount }]) => id === group.id && !unreadMessagesCount);
  await chatThere.read();
  await read;

  const refreshed = new Promise((resolve) => other.on('conversationinfoupdated', resolve));
  await chatHere.set('refresh', '5');
  expect(await refreshed).toMatchObject({ attributes: { refresh: '5' }, updatedBy: ME });
  await other.close();
});
