/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { autorun, when } from 'mobx';
import { conversations } from '../../sandbox/messaging/conversations';
import { service } from '../../sandbox/messaging/service';
import { startMessaging } from '../../sandbox/messaging/testPhone';
import * as constants from '../im/constants';
import { MsgType } from '../im/constants';
import { FriendApi } from '../im/FriendApi';
import IMConnectionMonitor from '../im/IMConnectionMonitor';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import type { MessageRow } from '../im/store/rows';
import { closeDatabases } from '../im/store/userDatabase';
import { openDatabase } from '../native/openDatabase';
import { outbox } from '../native/outbox';
import * as recordings from '../native/recordings';
import * as files from '../native/sendForm';
import { setNotice } from '../services/notices/notice';
import { chatSessions } from './chatSessions';
import { ChatSessionStore } from './ChatSessionStore';
import { mentionedIn } from './mentions';
import { followMessenger } from './messengerEvents';
import { outgoing, OutgoingMessages } from './OutgoingMessages';

const [ME, OTHER] = ['u0030', 'u0029'];
const MINUTE = 60_000;

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

const shown = () => chat.msg.map(({ content, sendStatus }) => (sendStatus < 0 ? `${content}!` : content));

/** The chat that was opened last. */
let chat: ChatSessionStore;

/** As somebody goes from one chat to the next. */
async function openChat(conversation: { id: string }) {
  if (chat) chatSessions.delete(chat.id);
  chat?.clear();
  chat = new ChatSessionStore(await phone.open(conversation));
  chatSessions.set(chat.id, chat);
  await chat.initMsgData();
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 20));

const newGroup = (fields: object = {}) => phone.people.group({ members: [ME, OTHER], at: Date.now() - 60 * MINUTE, ...fields });

/** Lines of the other person, one a minute, the last one now. */
function say(group: ReturnType<typeof newGroup>, from: number, to: number) {
  for (let line = from; line <= to; line++) phone.people.say(group, OTHER, `${line}`);
}

const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => `${from + index}`);

test('a chat opens at its end, and older messages stand before it', async () => {
  const group = newGroup();
  say(group, 1, 40);
  await openChat(group);
  expect(shown()).toEqual(numbers(26, 40));
  await chat.loadMoreMessage();
  expect(shown()).toEqual(numbers(11, 40));
  await chat.loadMoreMessage();
  await chat.loadMoreMessage();
  expect(shown()).toEqual(numbers(1, 40));
});

test('twenty chats can be looked through one after another', async () => {
  for (const group of Array.from({ length: 20 }, () => newGroup())) {
    say(group, 1, 1);
    await openChat(group);
    expect(shown()).toEqual(['1']);
  }
});

test('what was said while the link was down is read once it is back, if the chat is in front', async () => {
  const group = newGroup();
  const open = new ChatSessionStore(await phone.open(group));
  jest.spyOn(open, 'isInFront', 'get').mockReturnValue(true);
  open.start();
  phone.people.cut(ME, 100);
  say(group, 1, 2);
  while (service(phone.world).countsOf(group, ME).unread) await pause();
  expect(open.msg.map(({ content }) => content)).toEqual(['1', '2']);
  open.endUnseen();
});

test('what was said while the link was down comes in without a gap, also when others arrived by themselves since', async () => {
  const group = newGroup();
  say(group, 1, 5);
  await openChat(group);
  chat.linkDropped();
  say(group, 6, 60);
  const [newest] = await chat.conversation.queryMessages({ limit: 1 });
  await chat.receiveMessage(newest);
  expect(shown()).toEqual([...numbers(1, 5), '60']);
  await chat.updateConversation();
  await chat.syncMessages();
  expect(shown()).toEqual(numbers(1, 60));
});

test('whoever writes has the name that the platform knows, whatever the conversation says, or if they have just joined', async () => {
  const group = newGroup();
  service(phone.world).addMembers(group, ['u0027', 'u0028'], OTHER);
  service(phone.world).write(group, { memberInfo: [{ id: 'u0027', name: '校长' }] });
  jest.spyOn(FriendApi, 'searchUser').mockImplementation(async ({ userId }) => ({ id: userId, name: `平台${userId}`, friend: false }));
  await openChat(group);
  chat.start();
  for (const writer of ['u0027', 'u0028']) {
    phone.people.say(group, writer, '大家好');
    await when(() => chat.msg.at(-1)?.chatInfo.nickName === `平台${writer}`, { timeout: 2000 });
  }
  chat.endUnseen();
  jest.restoreAllMocks();
});

test('one refused question leaves no gap in the open chat', async () => {
  const group = newGroup();
  say(group, 1, 5);
  await openChat(group);
  chat.linkDropped();
  say(group, 6, 60);
  await chat.updateConversation();
  const { conversation } = chat;
  const [newest] = await conversation!.queryMessages({ limit: 1 });
  jest.spyOn(Object.getPrototypeOf(conversation), 'queryMessages').mockRejectedValueOnce(new Error('refused'));
  await chat.syncMessages();
  await chat.receiveMessage(newest);
  await when(() => chat.msg.length === 60, { timeout: 5000 });
  expect(shown()).toEqual(numbers(1, 60));
});

test('a chat that is opened again has no gap, also when the reader scrolls up before the service has answered', async () => {
  const group = newGroup();
  say(group, 1, 20);
  await openChat(group);
  await openChat(newGroup());
  say(group, 21, 60);
  const opened = openChat(group);
  while (!shown().length) await new Promise(setImmediate);
  const { loadMessages } = ChatLocalDb;
  const slowly = jest.spyOn(ChatLocalDb, 'loadMessages').mockImplementation((page) => opened.then(() => loadMessages(page)));
  await chat.loadMoreMessage();
  slowly.mockRestore();
  expect(shown()).toEqual(numbers(46, 60));
  await chat.loadMoreMessage();
  expect(shown()).toEqual(numbers(31, 60));
});

test('what a reader missed who scrolled back while the link was down comes in when it is back', async () => {
  const group = newGroup();
  say(group, 1, 20);
  await openChat(group);
  await openChat(newGroup());
  say(group, 21, 200);
  const background = jest.spyOn(ChatLocalDb, 'syncMessages').mockReturnValue(new Promise(() => {}));
  await openChat(group);
  const refused = jest.spyOn(Object.getPrototypeOf(chat.conversation), 'queryMessages').mockRejectedValue(new Error('Connection lost'));
  for (let page = 0; page < 8; page++) await chat.loadMoreMessage();
  expect(shown()).toEqual([...numbers(1, 20), ...numbers(101, 200)]);
  refused.mockRestore();
  await chat.syncMessages();
  await when(() => chat.msg.length === 200, { timeout: 2000 });
  expect(shown()).toEqual(numbers(1, 200));
  background.mockRestore();
});

test('whoever scrolls back in a chat that has not heard from the service yet keeps their place when it answers', async () => {
  const group = newGroup();
  say(group, 1, 60);
  await openChat(group);
  for (let page = 0; page < 3; page++) await chat.loadMoreMessage();
  await openChat(newGroup());
  say(group, 61, 65);
  const silent = jest.spyOn(ChatSessionStore.prototype as any, 'closeGap').mockResolvedValue(undefined);
  await openChat(group);
  for (let page = 0; page < 2; page++) await chat.loadMoreMessage();
  silent.mockRestore();
  const [place] = shown();
  const stays: boolean[] = [];
  const stop = autorun(() => stays.push(shown().includes(place)));
  await chat.syncMessages();
  stop();
  expect(stays).not.toContain(false);
  expect(shown()).toEqual(numbers(1, 65));
});

test('a chat opens with what was said since its conversation was fetched', async () => {
  const group = newGroup();
  say(group, 1, 5);
  await openChat(group);
  const fetched = await phone.open(group);
  const heard = phone.next('message');
  say(group, 6, 6);
  await heard;
  chat = new ChatSessionStore(fetched);
  await chat.initMsgData();
  expect(shown()).toEqual(numbers(1, 6));
});

const onService = async (group: { id: string }) => (await (await phone.open(group)).queryMessages({ limit: 100 })).map(({ text }) => text);

test('what could not be sent stays in its chat, and goes out once when it is sent again', async () => {
  const group = newGroup();
  await openChat(group);
  const silenced = phone.people.conversationsOf(ME).find(({ id }) => id === group.id)!.silenced;
  silenced.add(ME);
  await chat.sendMessage('text', '在吗', false);
  expect(shown()).toEqual(['在吗!']);

  await openChat(newGroup());
  expect(shown()).toEqual([]);
  await openChat(group);
  expect(shown()).toEqual(['在吗!']);

  silenced.delete(ME);
  const [failed] = chat.msg;
  const resent = chat.resendMessage(failed);
  await when(() => shown()[0] === '在吗');
  // The link came back at this moment, and the mark was pressed once more.
  outgoing().resume();
  await Promise.all([resent, chat.resendMessage(failed)]);
  expect(shown()).toEqual(['在吗']);
  await openChat(group);
  expect([shown(), await onService(group)]).toEqual([['在吗'], ['在吗']]);
});

const waiting = (group: { id: string }, text: string, timestamp: number) =>
  ChatLocalDb.insertMessage({ id: `${group.id}-1`, timestamp, cid: group.id, from: ME, type: -1, text, status: 'failed' } as MessageRow);

test('a message that had arrived after all loses its mark, also further up than the newest', async () => {
  const group = newGroup();
  say(group, 1, 5);
  await openChat(group);
  phone.people.say(group, ME, { _lctype: -1, _lctext: '在吗', _lcattrs: { localId: `${group.id}-1` } } as { _lctype: number });
  say(group, 6, 6);
  const [live] = await (await phone.open(group)).queryMessages({ limit: 1 });
  await ChatLocalDb.insertMessage(live);
  await waiting(group, '在吗', Date.now());
  say(group, 7, 20);
  await openChat(group);
  await when(() => !shown().includes('在吗!'));
  await chat.loadMoreMessage();
  expect(shown()).toEqual([...numbers(1, 5), '在吗', ...numbers(6, 20)]);
});

test('a failed message from long ago leaves no gap after it', async () => {
  const group = newGroup();
  await waiting(group, '在吗', Date.now() - 30 * MINUTE);
  say(group, 1, 20);
  await openChat(group);
  await chat.loadMoreMessage();
  expect(shown()).toEqual(['在吗!', ...numbers(1, 20)]);
});

test('the links of a phone drop while it sends: everything arrives once, in order', async () => {
  const group = newGroup();
  await openChat(group);
  const sent = numbers(1, 20).map((text, index) => {
    if (index % 5 === 2) phone.people.cut(ME);
    return chat.sendMessage('text', text, false);
  });
  await Promise.all(sent);
  expect(shown()).toEqual(numbers(1, 20));
  expect(await onService(group)).toEqual(numbers(1, 20));
  await openChat(group);
  expect(shown()).toEqual(numbers(6, 20));
});

test('nothing goes out by itself more than a minute after it was written, also if the app has ended since', async () => {
  const group = newGroup();
  await openChat(group);
  const back = phone.next('reconnect');
  phone.people.cut(ME, 200);
  const sent = ['一', '二'].map((text) => chat.sendMessage('text', text, false));
  await when(() => chat.msg.length === 2);
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 2 * MINUTE);
  await Promise.all([back, ...sent]);
  jest.restoreAllMocks();
  const row = { id: `${Date.now()}3`, text: '三', cid: group.id, type: MsgType.TEXT, from: ME, status: 'sending', timestamp: Date.now() };
  await ChatLocalDb.insertMessage({ ...row, updatedAt: Date.now() - 2 * MINUTE } as MessageRow);
  outgoing().resume();
  await when(() => chat.msg.length === 3, { timeout: 2000 });
  expect([shown(), await onService(group)]).toEqual([['一!', '二!', '三!'], []]);
});

test('what was on its way when the app ended is sent by the next start, unless it had arrived', async () => {
  const group = newGroup();
  const [first, second] = [1, 2].map((digit) => `${Date.now()}${digit}`);
  const arrived = { _lctype: MsgType.TEXT, _lctext: '一', _lcattrs: { localId: first } };
  phone.people.say(group, ME, arrived);
  for (const [id, text] of Object.entries({ [first]: '一', [second]: '二' })) {
    const row = { id, text, cid: group.id, type: MsgType.TEXT, from: ME, status: 'sending', timestamp: Date.now(), updatedAt: Date.now() };
    await ChatLocalDb.insertMessage(row as MessageRow);
  }
  outgoing().resume();
  await openChat(group);
  await chat.sendMessage('text', '三', false);
  expect(await onService(group)).toEqual(['一', '二', '三']);
  expect(shown()).toEqual(['一', '二', '三']);
});

test('a message outlives an app that ends in the same moment', async () => {
  const group = newGroup();
  await openChat(group);
  jest.spyOn(ChatLocalDb, 'insertMessage').mockReturnValueOnce(new Promise(() => {}));
  const appSend = jest.spyOn(chat.conversation, 'appSend').mockReturnValue(new Promise(() => {}));
  void chat.sendMessage('text', '再见', false);
  while (!appSend.mock.calls.length) await pause();
  appSend.mockRestore();

  outbox.put('0', '{"damaged');
  // Another start of the app knows nothing of what this one was doing.
  const afterwards = new OutgoingMessages();
  afterwards.resume();
  await when(() => chat.msg[0]?.sendStatus === 1);
  expect(await onService(group)).toEqual(['再见']);
  expect(outbox.ids()).not.toContain('0');
});

test('a message under way outlives an app that ends while its storage fails', async () => {
  const group = newGroup();
  await openChat(group);
  const file = await openDatabase(`vk${ME}`);
  jest.spyOn(file, 'getAllAsync').mockRejectedValueOnce(new Error('disk I/O error'));
  const appSend = jest.spyOn(chat.conversation, 'appSend').mockReturnValue(new Promise(() => {}));
  void chat.sendMessage('text', '再见', false);
  while (!appSend.mock.calls.length) await pause();
  appSend.mockRestore();

  await ChatLocalDb.selectUnsent();
  await closeDatabases();
  const [id] = outbox.ids();
  outbox.put('0', JSON.stringify({ ...JSON.parse(outbox.get(id)), id: '0', text: '昨天', updatedAt: Date.now() - 24 * 60 * MINUTE }));
  new OutgoingMessages().resume();
  await when(() => chat.msg[0]?.sendStatus === 1, { timeout: 3000 });
  expect([await onService(group), outbox.ids()]).toEqual([['再见'], []]);
  await openChat(group);
  expect(shown()).toEqual(['昨天!', '再见']);
});

test('what failed while the storage fails does not come back into a history that was cleared', async () => {
  const group = newGroup();
  await openChat(group);
  const file = await openDatabase(`vk${ME}`);
  jest.spyOn(file, 'getAllAsync').mockRejectedValueOnce(new Error('disk I/O error'));
  phone.people
    .conversationsOf(ME)
    .find(({ id }) => id === group.id)!
    .silenced.add(ME);
  await chat.sendMessage('text', '在吗', false);
  expect(shown()).toEqual(['在吗!']);

  await ChatLocalDb.deleteAllMessages(chat.conversation);
  outgoing().resume();
  await pause();
  await openChat(group);
  expect(shown()).toEqual([]);
  await closeDatabases();
  outbox.ids().forEach(outbox.remove);
});

test('a recording is kept until its message is sent, or its chat is cleared', async () => {
  jest.spyOn(files, 'sendForm').mockResolvedValue({ status: 200, body: '{}' });
  const drop = jest.spyOn(recordings, 'dropRecording').mockReturnValue();
  const group = newGroup();
  await openChat(group);
  const { silenced } = phone.people.conversationsOf(ME).find(({ id }) => id === group.id)!;
  silenced.add(ME);
  await chat.sendMessage('voice', { uri: '/voice/1.aac', size: 1, length: 2 }, false);
  expect([chat.msg[0].sendStatus, drop.mock.calls]).toEqual([-2, []]);
  silenced.delete(ME);
  await chat.resendMessage(chat.msg[0]);
  await pause();
  expect(drop.mock.calls).toEqual([['file:///voice/1.aac']]);
  silenced.add(ME);
  await chat.sendMessage('voice', { uri: '/voice/2.aac', size: 1, length: 2 }, false);
  await ChatLocalDb.deleteAllMessages(chat.conversation);
  expect(drop.mock.calls.slice(1)).toEqual([['file:///voice/2.aac']]);
});

test('a photo taken without a network stays as a bubble that can be sent later; a text stays in its field', async () => {
  jest.spyOn(files, 'sendForm').mockResolvedValue({ status: 200, body: '{}' });
  const group = newGroup();
  await openChat(group);
  IMConnectionMonitor.setNetStatus({ isConnected: false });
  await expect(chat.sendMessage('text', '在吗', false)).rejects.toThrow('网络开小差了');
  await chat.sendMessage('image', { uri: 'blob:photo', size: 1, width: 1, height: 1 }, false);
  expect(chat.msg).toEqual([expect.objectContaining({ type: 'image', sendStatus: -2 })]);
  const back = phone.next('reconnect');
  IMConnectionMonitor.setNetStatus({ isConnected: true });
  await back;
  await chat.resendMessage(chat.msg[0]);
  expect(chat.msg).toEqual([expect.objectContaining({ type: 'image', sendStatus: 1 })]);
});

test('a photo that has waited for the link in vain does not go out later', async () => {
  const upload = jest.spyOn(files, 'sendForm').mockResolvedValue({ status: 200, body: '{}' });
  upload.mockClear();
  await openChat(newGroup());
  const patience = jest.replaceProperty(constants, 'PATIENCE', 100 as typeof constants.PATIENCE);
  const back = phone.next('reconnect');
  phone.people.cut(ME, 1000);
  while (!IMConnectionMonitor.checkConnection()) await pause();
  await chat.sendMessage('image', { uri: 'blob:photo', size: 1, width: 1, height: 1 }, false);
  expect([chat.msg[0].sendStatus, upload.mock.calls]).toEqual([-2, []]);
  patience.restore();
  await back;
});

test('a mention reaches the member whose name stands between the at sign and its end mark', async () => {
  const group = newGroup();
  await openChat(group);
  const { name } = chat.conversation.memberInfo!.find(({ id }) => id === OTHER)!;
  await chat.sendMessage('text', `@${name}\u00A0看一下`, false);
  await chat.sendMessage('text', `@${name} 看一下`, false);
  const messages = await (await phone.open(group)).queryMessages({ limit: 10 });
  expect(messages.map(({ mentionList }) => mentionList)).toEqual([[OTHER], []]);
});

test('of two members with one name neither misses a mention', () => {
  const members = ['a', 'b'].map((id) => ({ id, name: '张伟' }));
  expect(mentionedIn('@张伟\u00A0请来一下', members)).toEqual(['a', 'b']);
});

test('where everybody is muted only a manager speaks', async () => {
  const send = () => chat.sendMessage('text', '大家好', false);
  await openChat(newGroup({ members: [OTHER, ME], isMutedAll: true, managers: [OTHER] }));
  await expect(send()).rejects.toThrow('全员禁言中');
  await openChat(newGroup({ isMutedAll: true, managers: [ME] }));
  await send();
  expect(shown()).toEqual(['大家好']);
});

test('a recalled message is gone from the chat and from the phone, and its line stands in its place', async () => {
  const group = newGroup();
  await openChat(group);
  await chat.sendMessage('text', '错了', false);
  await chat.sendMessage('text', '对了', false);
  const [{ id, time }] = chat.msg;
  await chat.conversation.recall({ id, timestamp: Number(time) });
  await chat.recalled(id, Number(time));
  expect(shown()).toEqual(['你撤回了一条消息', '对了']);
  await openChat(group);
  expect(shown()).toEqual(['你撤回了一条消息', '对了']);
});

test('a message that is recalled above what is shown leaves no gap below it', async () => {
  const group = newGroup();
  say(group, 1, 40);
  await openChat(group);
  const [first] = await chat.conversation.queryMessages({ limit: 1, startTime: Number(chat.msg[0].time) - 20 * MINUTE });
  await chat.receiveMessage({ ...first, type: MsgType.RECALL });
  expect(shown()).toEqual(numbers(26, 40));
  await chat.loadMoreMessage();
  expect(shown()).toEqual(numbers(11, 40));
});

test('a group notice that was withdrawn is gone, also when the chat is opened again', async () => {
  const group = newGroup();
  const notice = { _lctype: MsgType.NOTIFICATION, text: '周五放假', tavroId: 'n1' };
  phone.people.say(group, OTHER, { ...notice, isActive: true } as { _lctype: number });
  say(group, 1, 1);
  await openChat(group);
  expect(shown()).toEqual(['周五放假', '1']);
  const [message] = await chat.conversation.queryMessages({ limit: 2 });
  const withdrawn = { ...message, isActive: false };
  chat.show([withdrawn]);
  expect(shown()).toEqual(['1']);
  await ChatLocalDb.insertMessage(withdrawn);
  await openChat(group);
  expect(shown()).toEqual(['1']);
});

test('a new remark reaches the bubbles that are shown', async () => {
  const group = newGroup();
  say(group, 1, 2);
  await openChat(group);
  const name = chat.msg[0].chatInfo.nickName;
  chat.start();
  await when(() => chat.msg.length === 2);
  globalThis.remarksList = [{ id: OTHER, remark: '班主任' }];
  expect(chat.msg.map(({ chatInfo }) => chatInfo.nickName)).toEqual(['班主任', '班主任']);
  globalThis.remarksList = [];
  expect(chat.msg[0].chatInfo.nickName).toBe(name);
  chat.endUnseen();
});

test('whoever is removed from a group while its chat is open is told so', async () => {
  const told = jest.fn();
  setNotice({ fail: () => {}, text: told } as any);
  const group = newGroup({ name: '合唱团' });
  await openChat(group);
  const stop = followMessenger(velkuIM.IMClient!, { getConversationsFromLocal: async () => {}, getConversationTopIds: async () => {} });
  const removed = phone.next('kicked');
  service(phone.world).removeMembers(group, [ME], OTHER);
  await removed;
  expect(told).toHaveBeenCalledWith('你已被移出群聊“合唱团”');
  stop();
});

test.each([
  ['chat whose friendship has ended', false, '你们已不是好友，消息没有发出'],
  ['group that was dissolved', true, '该群聊已解散'],
])('a message in a %s stays where it was written, and its writer is told why', async (_, isGroup, reason) => {
  const told = jest.fn();
  setNotice({ fail: () => {}, text: told } as any);
  const conversation = isGroup ? newGroup() : phone.people.chat(ME, OTHER);
  await openChat(conversation);
  conversations(phone.world).remove(conversation);
  await chat.sendMessage('text', '还在吗', false);
  expect(told.mock.calls[0][0]).toBe(reason);
  expect(shown()).toEqual(['还在吗!']);
});
