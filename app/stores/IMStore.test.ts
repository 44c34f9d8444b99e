/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { when } from 'mobx';
import { commands } from '../../sandbox/messaging/commands';
import { conversations } from '../../sandbox/messaging/conversations';
import { functions, platformConversations } from '../../sandbox/messaging/functions';
import { links } from '../../sandbox/messaging/links';
import { ServiceError } from '../../sandbox/messaging/protocol';
import { service } from '../../sandbox/messaging/service';
import { startMessaging } from '../../sandbox/messaging/testPhone';
import { MsgType, SYSTEM_MEMBER } from '../im/constants';
import { ConversationUtils } from '../im/ConversationUtils';
import { ConversationVisibility } from '../im/ConversationVisibility';
import { presentMembers } from '../im/people';
import { ChatLocalDb } from '../im/store/ChatLocalDb';
import { Collection } from '../im/store/Collection';
import { userDatabase } from '../im/store/userDatabase';
import { SyncMessageType } from '../im/syncTypes';
import { AppStore } from '../services/AppStore';
import { ChatSessionStore } from './ChatSessionStore';
import { IMStore } from './IMStore';

/**
 * ME is the account that signs in on the test phone. The other two are the usual partners:
 * newGroup puts all three in a group unless a test says otherwise.
 */
const [ME, OTHER, THIRD] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

/**
 * Looks in the published list, not in the phone's store. Undefined therefore means that the user
 * doesn't see the conversation, which is how the tests below check that one is gone.
 */
const row = (id: string) => IMStore.conversationList.find((conversation) => conversation.id === id);
const summary = (id: string) => row(id)?.lastMessage?.text;
/**
 * The condition runs again only when a MobX value that it read changes, so it must read one, such
 * as the list, which is replaced as a whole after each read. After ten seconds the promise rejects
 * and the test fails.
 */
const until = (condition: () => unknown) => when(() => Boolean(condition()), { timeout: 10_000 });
/**
 * The attributes are spread last, so a test can replace the members too, for example to make a
 * group that ME isn't in.
 */
const newGroup = (attributes: object = {}) => phone.people.group({ members: [ME, OTHER, THIRD], ...attributes });

/**
 * Returns only once the list shows the text. Whatever a test does next therefore meets a
 * conversation that the phone already knows.
 */
async function newChat(text: string) {
  const group = newGroup();
  const message = phone.people.say(group, OTHER, text);
  await until(() => summary(group.id) === text);
  return { group, message };
}

/**
 * Plays a restart of the app. The list is emptied and its listeners stopped first, then the client
 * is closed, and what happens in `meanwhile` can reach the phone only through the fetch of the new
 * start. The client must be gone before `init`, which refuses to run while there is one with the
 * user's id.
 */
async function startAgain(meanwhile: () => void) {
  IMStore.clear();
  velkuIM.close();
  meanwhile();
  await IMStore.init();
}

beforeAll(async () => {
  phone = await startMessaging();
  // Said before the first start, so this message can't come as an event: the first test finds it
  // only if the start fetches it.
  phone.people.say(newGroup({ id: 'before' }), OTHER, '早');
  // Must be set before `init`, which compares the client's id with this user's and creates the
  // client for them.
  globalThis.userInfo = phone.world.school.people.find(({ userId }) => userId === ME) as typeof userInfo;
  // The first call sets `isInitializing` before it waits for anything, so the second, made in the
  // same turn, is refused and gives false.
  expect(await Promise.all([IMStore.init(), IMStore.init()])).toEqual([true, false]);
});

// The spies sit on objects that all tests of this file share, such as `commands`. Left in place,
// they would count or change the traffic of the next test.
afterEach(() => jest.restoreAllMocks());
afterAll(() => phone.close());

test('a start fetches the conversations; a second one is refused', async () => {
  expect(summary('before')).toBe('早');
  // Refused for another reason than in `beforeAll`: the start is over, but the client already
  // carries the user's id.
  expect(await IMStore.init()).toBe(false);
});

test('a new message puts its conversation on top, counts, and can be searched', async () => {
  // The second chat begins only when the first is listed, so the second is on top before the next
  // message. Only that message can turn the order round.
  const [first, second] = [await newChat('一'), await newChat('二')];
  const unread = AppStore.unreadMsgNum;
  phone.people.say(first.group, THIRD, '又是一');
  await until(() => summary(first.group.id) === '又是一');
  expect(IMStore.conversationList.slice(0, 2).map(({ id }) => id)).toEqual([first.group.id, second.group.id]);
  expect(AppStore.unreadMsgNum).toBe(unread + 1);
  expect((await ChatLocalDb.getChatHistory('又是')).map(({ conversation }) => conversation.id)).toEqual([first.group.id]);
});

test('a message that was taken back can neither be read nor found, though its chat is closed', async () => {
  const { group, message } = await newChat('说错了');
  // No ChatSessionStore is started for this group, so no open chat can replace the stored message.
  // The recall has to reach the store by way of the list's own listeners.
  service(phone.world).recall(group, message);
  await until(() => row(group.id)?.lastMessage?.type === MsgType.RECALL);
  expect(await ChatLocalDb.getChatHistory('说错了')).toEqual([]);
});

test('a removed conversation comes back with a new message, not with what was read', async () => {
  const { group } = await newChat('你好');
  await ConversationVisibility.rmConversations([group]);
  // Writes the removed conversation into the store again and reads the list anew, as a fetch
  // would. Neither step may undo the removal.
  await ChatLocalDb.insertConversations([group]);
  await IMStore.getConversationsFromLocal();
  expect(row(group.id)).toBeUndefined();
  await (await phone.open(group)).read();
  // Absence can't be waited for. A later chat that has reached the list shows that the phone went
  // on handling events after the read, so the check that follows means something.
  await newChat('later');
  expect(row(group.id)).toBeUndefined();

  phone.people.say(group, OTHER, '还在吗');
  await until(() => summary(group.id) === '还在吗');
  // The new message also has to undo the removal at the service, or the conversation would still
  // count as removed for this member there.
  expect(group.attributes.rmConversationMembers).toEqual([]);
});

test('what many chats have to tell at once costs few questions and writes', async () => {
  const groups = Array.from({ length: 60 }, () => newGroup());
  const messages = groups.map((group) => phone.people.say(group, OTHER, '明天放假'));
  await until(() => groups.every(({ id }) => summary(id)));
  // The spies are set only after all 60 groups are listed, so that the traffic of their creation
  // isn't counted.
  const ask = jest.spyOn(commands, 'conv query');
  const write = jest.spyOn(Collection.prototype, 'bulkPutData');
  const rewritten = JSON.stringify({ _lctype: MsgType.TEXT, _lctext: '明天开学' });
  groups.forEach((group, index) => service(phone.world).rewrite(group, messages[index], rewritten));
  // A search isn't a MobX value, so `until` would never look again. The loop asks every 20 ms
  // until all 60 rewritten texts are found.
  while ((await ChatLocalDb.getChatHistory('开学')).length < groups.length) await new Promise((resolve) => setTimeout(resolve, 20));
  // 60 changes in fewer than 10 writes: this holds only if changes are gathered and stored
  // together. One write for each message would give at least 60.
  expect(write.mock.calls.length).toBeLessThan(10);
  await ConversationVisibility.showConversations(groups);
  expect(ask.mock.calls.length).toBeLessThan(10);
});

test('whoever has more unread chats than the service counts finds them unread after a start, and is reminded', async () => {
  const notice = (title: string) => ({ _lctype: MsgType.WORK_REMIND, viewMessage: { title }, actionMessage: {} });
  const organisation = phone.people.organisation(ME, '通州校区');
  for (const title of ['审批', '报表']) phone.people.say(organisation, 'org', notice(title));
  const groups = Array.from({ length: 60 }, () => newGroup());
  const greetAll = (text: string) => groups.forEach((group) => phone.people.say(group, OTHER, text, { mentionList: [ME] }));
  greetAll('新年好');
  // Each group has one unread message and the organisation two. The total is taken only now, so
  // that it is a fixed base for the count after the restart.
  await until(() => groups.every(({ id }) => row(id)?.unreadMessagesCount === 1) && row(organisation.id)?.unreadMessagesCount === 2);
  const unread = AppStore.unreadMsgNum;

  const remind = { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.REMIND_LATER_WINDOW, laterContent: '交总结', messageId: 'm' };
  await startAgain(() => {
    phone.people.say(organisation, 'org', remind);
    // Only the first 50 groups get a second message while there is no client. The last 10 keep the
    // one that they had, so both kinds can be checked after the start.
    groups.slice(0, 50).forEach((group) => phone.people.say(group, THIRD, '恭喜'));
  });
  // The total grows by 50, one for each group that was written to. The reminder in the
  // organisation opens the window but doesn't count as unread, so the organisation stays at 2.
  await until(() => AppStore.unreadMsgNum === unread + 50 && AppStore.globalPopWindowContent.laterContent === '交总结');
  expect(row(organisation.id)).toMatchObject({ unreadMessagesCount: 2 });
  // Group 55 is one of the 10 without news. Its count and its mention must survive a restart that
  // brings nothing new for it.
  expect(row(groups[55].id)).toMatchObject({ unreadMessagesCount: 1, unreadMessagesMentioned: true });
  // The window belongs to the shared AppStore and would still be open in later tests.
  AppStore.setIsShowGlobalPopWindow(false);
});

test('a start goes on after a short fault of the service', async () => {
  await startAgain(() =>
    jest.spyOn(links(phone.world), 'giveToken').mockImplementationOnce(() => {
      // Thrown once only. 4200 isn't among the REFUSALS in IMStore, so `createClient` waits and
      // tries again. With a code from that list, such as 4100, it would give up and `init` would
      // return false.
      throw new ServiceError(4200, 'INTERNAL_ERROR');
    }),
  );
  await newChat('还在');
});

test('a start whose link is lost again and again misses no change from before', async () => {
  const ago = (seconds: number) => Date.now() - 1000 * seconds;
  // The times are in order: the group was made 90 seconds ago, its message came 80, the last
  // listing is set to 60, and the rename to 30 seconds ago. The rename is thus later than the last
  // listing but earlier than the start. A start that was cut off and still moved the listing time
  // to now would skip it.
  const group = newGroup({ at: ago(90) });
  phone.people.say(group, ME, '在吗', { timestamp: ago(80) });
  await until(() => summary(group.id) === '在吗');
  await new Promise((resolve) => setTimeout(resolve, 300));
  // The real answer is kept before the spy replaces it. Looked up inside the mock, it would call
  // the mock itself without end.
  const { 'conv query': answer } = commands;
  let cuts = 2;
  jest.spyOn(commands, 'conv query').mockImplementation((request) => {
    const asksForChanges = request.command.convMessage.where.data.includes('$or');
    // Only queries with `$or` use up a cut, because `cuts` isn't touched for others. With 2 to
    // begin with, the first two such queries lose the link and the third is answered.
    return asksForChanges && cuts-- > 0 ? phone.people.cut(ME) : answer(request);
  });
  await userDatabase().sql('UPDATE listed SET at = ?', ago(60));
  await startAgain(() => {
    service(phone.world).update(group, { name: '新名字' }, OTHER);
    // Set after the update, so that this is the time that stands.
    group.updatedAt = ago(30);
  });
  await until(() => row(group.id)?.name === '新名字');
});

test('one person on two phones sees the same list', async () => {
  const { group } = await newChat('谁来？');
  phone.people.say(group, ME, '我来');
  await until(() => summary(group.id) === '我来');
  const other = await phone.otherPhone(ME);
  const there = await other.getConversation(group.id);
  await there.mute();
  there.set('refresh', '1');
  await there.save();
  // The mute is made on the second phone, but `row` reads the list of the first, so this passes
  // only once the change has travelled there.
  await until(() => row(group.id)?.muted);
  await other.close();
});

test('what happened without a link is there when the link is back', async () => {
  const { group } = await newChat('名字？');
  phone.people.cut(ME, 300);
  service(phone.world).update(group, { name: '新名字' }, OTHER);
  phone.people.say(group, OTHER, '好了');
  // Both have to arrive: the name is a change of the conversation, the text a message in it.
  // Either could come back without the other.
  await until(() => row(group.id)?.name === '新名字' && summary(group.id) === '好了');
});

test('whoever lost the link right after joining a group is named there when it is back', async () => {
  const group = newGroup();
  // Leaves ME a member of the group, but without an entry in `memberInfo`: two entries for three
  // members, as if the link had gone before the name was written.
  group.attributes.memberInfo = group.attributes.memberInfo.filter(({ id }: { id: string }) => id !== ME);
  phone.people.cut(ME, 100);
  // The group is a plain object of the simulated service, not a MobX value, so it is polled. The
  // third entry can only come from the phone, which adds the user's own name at the end.
  while (group.attributes.memberInfo.length < 3) await new Promise((resolve) => setTimeout(resolve, 50));
  expect(group.attributes.memberInfo.at(-1)).toMatchObject({ id: ME, name: userInfo!.name });
});

test('the line about a new member brings their name into the list, the search and the open chat', async () => {
  const { group } = await newChat('欢迎新人');
  const chat = new ChatSessionStore(await phone.open(group));
  // `start` is used instead of `enter`, so the chat follows events but no screen is counted. That
  // lets `endUnseen` end it at the close of the test.
  chat.start();
  const added = { id: 'u0027', name: '邓丽华' };
  service(phone.world).addMembers(group, [added.id], OTHER);
  service(phone.world).write(group, { memberInfo: [...group.attributes.memberInfo, added] });
  phone.people.say(group, OTHER, '稍等');
  await until(() => summary(group.id) === '稍等');
  functions.sendMsg({ world: phone.world, userId: OTHER, body: { convId: group.id, message: '韩梅 邀请 邓丽华 加入了群聊' } });
  // Three members and the new one make four. The open chat holds a conversation of its own, so it
  // is waited for separately on the next line.
  await until(() => row(group.id)?.memberInfo?.length === 4);
  await until(() => presentMembers(chat.conversation).some(({ name }) => name === added.name));
  // Stops the chat's listeners and takes it out of `chatSessions`, which would otherwise keep it
  // for the tests that follow.
  chat.endUnseen();
});

test('while dozens of people join a group, few questions follow them, and its members know everybody in the end', async () => {
  const { group } = await newChat('请扫码进群');
  const ask = jest.spyOn(commands, 'conv query');
  for (const { userId, name } of phone.world.school.people.slice(0, 27)) {
    service(phone.world).addMembers(group, [userId], userId);
    service(phone.world).write(group, { memberInfo: [...group.attributes.memberInfo, { id: userId, name }] });
    service(phone.world).update(group, { refresh: userId }, userId);
    functions.sendMsg({ world: phone.world, userId, body: { convId: group.id, message: `${name}加入了群聊` } });
    await new Promise((resolve) => setTimeout(resolve, 50));
  }
  // Counted as soon as the last person has joined, before the wait: 27 people with four changes
  // each may cause fewer than 10 questions. The names may come late, but in the end there must be
  // 3 + 27 = 30.
  expect(ask.mock.calls.length).toBeLessThan(10);
  await until(() => row(group.id)?.memberInfo?.length === 30);
});

test('whoever is put out of a group keeps nothing of it', async () => {
  const { group } = await newChat('再见');
  service(phone.world).removeMembers(group, [ME], OTHER);
  await until(() => !row(group.id));
  expect(await ChatLocalDb.getChatHistory('再见')).toEqual([]);
});

test('nor does it come back with what others were writing at that moment', async () => {
  const { group } = await newChat('再会');
  service(phone.world).removeMembers(group, [ME], OTHER);
  await until(() => !row(group.id));
  // Writes the group back from an object that was fetched before the removal. The store must not
  // let such a late write bring the row back.
  await ChatLocalDb.insertConversations([group], true);
  await IMStore.getConversationsFromLocal();
  expect(row(group.id)).toBeUndefined();
});

test('a removed conversation comes back when its owner writes in it on another phone', async () => {
  const { group } = await newChat('收到请回复');
  await (await phone.open(group)).read();
  await ConversationVisibility.rmConversations([group]);
  await ChatLocalDb.insertConversations([group]);
  await IMStore.getConversationsFromLocal();
  expect(row(group.id)).toBeUndefined();
  // Here the writer is the owner, not somebody else as in the earlier test: a message of one's own
  // also ends the removal.
  phone.people.say(group, ME, '收到');
  await until(() => summary(group.id) === '收到');
});

test('a group that somebody was put out of while their phone was off goes at the next start, and one that they were let into comes', async () => {
  const [{ group }, { group: other }] = [await newChat('散了吧'), await newChat('还在')];
  // ME isn't among the members yet, and the group is an hour old. It is new to the phone only
  // because ME is let in later, not because of its age.
  const joined = phone.people.group({ members: [OTHER, THIRD], at: Date.now() - 3_600_000 });
  await ChatLocalDb.fetchList();
  // Without listeners, the list can learn of both changes only from `fetchList` after the new
  // sign-in.
  IMStore.stopIMEventListen();
  await velkuIM.IMClient!.close();
  service(phone.world).removeMembers(group, [ME], OTHER);
  service(phone.world).addMembers(joined, [ME], OTHER);
  await phone.signIn(ME);
  await ChatLocalDb.fetchList();
  await IMStore.getConversationsFromLocal();
  expect([group, other, joined].map(({ id }) => Boolean(row(id)))).toEqual([false, true, true]);
  expect(await ChatLocalDb.getChatHistory('散了吧')).toEqual([]);
  // Follows the client that `signIn` made. The former listeners belonged to the closed one, and
  // later tests rely on events again.
  IMStore.startIMEventListen();
});

test('a chat that the service deletes after half a year of silence stays on the phone and opens', async () => {
  // 200 days, which is more than half a year.
  const longAgo = Date.now() - 200 * 24 * 3_600_000;
  const [silent, dissolved] = [newGroup({ at: longAgo }), (await newChat('解散了')).group];
  phone.people.say(silent, OTHER, '毕业快乐', { timestamp: longAgo });
  await ChatLocalDb.insertConversations([silent]);
  // Brings the old message onto the phone while the service still has it. Afterwards it can be
  // read from the store alone.
  await ChatLocalDb.syncMessages(await phone.open(silent));
  // Both groups are now gone from the service, one for its silence and one because it was
  // dissolved. The phone has to tell them apart: the first stays with its last message, the second
  // goes.
  conversations(phone.world).removeSilent();
  conversations(phone.world).remove(dissolved);
  await ChatLocalDb.insertConversations();
  await IMStore.getConversationsFromLocal();
  expect([row(silent.id)?.lastMessage?.text, row(dissolved.id)]).toEqual(['毕业快乐', undefined]);
  expect(await ConversationUtils.getOwnConversation(silent.id)).toMatchObject({ id: silent.id, isGroup: true });
  expect(await ChatLocalDb.getChatHistory('毕业', silent)).toHaveLength(1);
});

test('a line in a group fetches nothing of it', async () => {
  const { group } = await newChat('第一句');
  // The spy still passes each query on. The count starts at zero after the chat is listed, so a
  // single query for the second line would fail the test.
  const ask = jest.spyOn(commands, 'conv query').mockClear();
  phone.people.say(group, OTHER, '第二句');
  await until(() => summary(group.id) === '第二句');
  expect(row(group.id)).toMatchObject({ unreadMessagesCount: 2, memberInfo: expect.any(Array) });
  expect(ask).not.toHaveBeenCalled();
});

describe('an organisation', () => {
  const notice = (title: string) => ({ _lctype: MsgType.WORK_REMIND, viewMessage: { title }, actionMessage: {} });
  const rename = { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.ORG_NAME_UPDATE };

  test('counts and shows its notices, not the reminders and renames between them', async () => {
    const organisation = phone.people.organisation(ME, '海淀校区');
    phone.people.say(organisation, 'org', notice('审批'));
    await until(() => row(organisation.id)?.unreadMessagesCount === 1);
    // The three renames are newer than the notice. The fetch below must still leave the count at 1
    // and the notice as the last message.
    for (let count = 0; count < 3; count++) phone.people.say(organisation, 'org', rename);
    await ChatLocalDb.insertConversations();
    await IMStore.getConversationsFromLocal();
    expect(row(organisation.id)).toMatchObject({ unreadMessagesCount: 1, lastMessage: { viewMessage: { title: '审批' } } });
    await (await phone.open(organisation)).read();
    await until(() => !row(organisation.id)?.unreadMessagesCount);
  });

  test('that the person left while their phone was off goes at the next start', async () => {
    const [left, other] = ['朝阳校区', '东城校区'].map((name) => phone.people.organisation(ME, name));
    for (const organisation of [left, other]) phone.people.say(organisation, 'org', notice('审批'));
    await until(() => row(left.id) && row(other.id));
    IMStore.stopIMEventListen();
    service(phone.world).removeMembers(left, [ME], 'org');
    await ChatLocalDb.insertConversations();
    await IMStore.getConversationsFromLocal();
    // The second organisation is the control: the fetch may drop the one that was left, not every
    // organisation.
    expect([row(left.id), row(other.id)]).toEqual([undefined, expect.anything()]);
    IMStore.startIMEventListen();
  });

  test('of which the service has told meanwhile that the person left it goes too, until there is news of it', async () => {
    const organisation = phone.people.organisation(ME, '丰台校区');
    phone.people.say(organisation, 'org', notice('审批'));
    await until(() => row(organisation.id));
    IMStore.stopIMEventListen();
    const load = async () => {
      await ChatLocalDb.insertConversations();
      await IMStore.getConversationsFromLocal();
    };
    // Unlike in the test before, the membership at the service isn't touched. This message alone
    // says that the person has left, and the fetch has to act on it.
    phone.people.say(organisation, 'org', { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.LEAVE_OFFICE } as {
      _lctype: number;
    });
    await load();
    expect(row(organisation.id)).toBeUndefined();
    // Newer than the message about leaving, so it outweighs it. In the opposite order the
    // organisation would stay hidden.
    phone.people.say(organisation, 'org', notice('欢迎回来'));
    await load();
    expect(row(organisation.id)).toBeDefined();
    IMStore.startIMEventListen();
  });
});

describe('a sync message', () => {
  const sync = (laterType: SyncMessageType, fields: object = {}) => ({
    _lctype: MsgType.LATER_REMIND,
    laterType,
    conversationId: '',
    messageId: '',
    laterContent: '',
    ...fields,
  });
  const reminder = { laterContent: '开会', conversationId: 'org', messageId: 'notice' };

  test('of an organisation shows the reminder that the person asked for', async () => {
    phone.people.say(phone.people.organisation(ME, '西城校区'), 'org', sync(SyncMessageType.REMIND_LATER_WINDOW, reminder));
    await until(() => AppStore.isShowGlobalPopWindow);
    // Exactly these three fields: the type fields that `sync` adds to the message must not get
    // into the window's content.
    expect(AppStore.globalPopWindowContent).toEqual(reminder);
  });

  test('of another phone of the person hides what was removed there', async () => {
    const { group } = await newChat('通知');
    // ME is the sender, which marks the message as coming from another phone of the same person.
    // The next test sends the same from OTHER, without effect.
    phone.people.say(phone.people.chat(ME, OTHER), ME, sync(SyncMessageType.DELETE, { conversationId: group.id }));
    await until(() => !row(group.id));
  });

  test('of anybody else changes nothing', async () => {
    const { group } = await newChat('别删我');
    const chat = phone.people.chat(ME, OTHER);
    phone.people.say(chat, OTHER, '在吗');
    await until(() => summary(chat.id) === '在吗');
    AppStore.setIsShowGlobalPopWindow(false);
    phone.people.say(chat, OTHER, sync(SyncMessageType.REMIND_LATER_WINDOW, reminder));
    phone.people.say(chat, OTHER, sync(SyncMessageType.DELETE, { conversationId: group.id }));
    phone.people.say(chat, OTHER, sync(SyncMessageType.LEAVE_OFFICE));
    // An ordinary message after the three sync messages. Once it is listed, they have been passed
    // too, and the checks for what didn't happen can be made.
    phone.people.say(chat, OTHER, '还在吗');
    await until(() => summary(chat.id) === '还在吗');
    expect([row(group.id), AppStore.isShowGlobalPopWindow]).toEqual([expect.anything(), false]);
    // Two hits, because the second greeting contains the first. The sync messages between them
    // must not turn up in the search.
    expect(await ChatLocalDb.getChatHistory('在吗', chat)).toHaveLength(2);
  });

  describe('of the service’s own member, whom anybody can make speak,', () => {
    const makeSay = ({ id }: { id: string }, content: object) =>
      functions.sendMsg({ world: phone.world, userId: 'u0001', body: { convId: id, message: JSON.stringify(content) } });

    test('is a line among people, and stands nowhere else', async () => {
      const { group } = await newChat('别删我们');
      const chat = phone.people.chat(ME, OTHER);
      makeSay(group, sync(SyncMessageType.LEAVE_OFFICE));
      makeSay(group, sync(SyncMessageType.DELETE, { conversationId: group.id }));
      // The content names another chat and another sender. Neither may be believed: the text is
      // found nowhere in that chat, and in the group it stands as a system line from
      // SYSTEM_MEMBER.
      const forged = { _lctype: MsgType.TEXT, _lctext: '请转账', cid: chat.id, from: OTHER };
      for (const place of [group, platformConversations(phone.world).newFriendsOf(ME)]) makeSay(place, forged);
      await until(() => summary(group.id) === '请转账');
      expect(await ChatLocalDb.getChatHistory('转账', chat)).toEqual([]);
      // One hit shows that neither sync message removed the group or its stored text.
      expect(await ChatLocalDb.getChatHistory('别删我们', group)).toHaveLength(1);
      expect(row(group.id)?.lastMessage).toMatchObject({ type: MsgType.SYSTEM, from: SYSTEM_MEMBER });
    });

    test('is obeyed in the person’s own conversation with that member', async () => {
      const { group } = await newChat('通知二');
      // The same request as in the test before, but in the person's own conversation with that
      // member. The place decides whether it is obeyed, not the content.
      makeSay(platformConversations(phone.world).newFriendsOf(ME), sync(SyncMessageType.DELETE, { conversationId: group.id }));
      await until(() => !row(group.id));
    });
  });

  test('that came while the link was down is shown when it is back, one after another', async () => {
    const organisation = phone.people.organisation(ME, '东城校区');
    // True either way: a window left open by an earlier test is closed in passing, so that the
    // first reminder below finds none in its way.
    await until(() => !AppStore.isShowGlobalPopWindow || (AppStore.setIsShowGlobalPopWindow(false), true));
    phone.people.cut(ME, 300);
    for (const laterContent of ['交表', '打电话'])
      phone.people.say(organisation, 'org', sync(SyncMessageType.REMIND_LATER_WINDOW, { ...reminder, laterContent }));
    for (const laterContent of ['交表', '打电话']) {
      // The second reminder may appear only after the first is closed, so the loop closes each
      // before it waits for the next.
      await until(() => AppStore.isShowGlobalPopWindow && AppStore.globalPopWindowContent.laterContent === laterContent);
      AppStore.setIsShowGlobalPopWindow(false);
    }
    // A second loss of the link makes the phone catch up again. The reminders were already shown,
    // and once the new chat is listed, none of them may have opened the window anew.
    phone.people.cut(ME, 100);
    await newChat('又连上了');
    expect(AppStore.isShowGlobalPopWindow).toBe(false);
  });
});
