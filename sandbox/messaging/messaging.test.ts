/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { File } from 'leancloud-storage/core';
import { MsgType } from '../../app/im/constants';
import type { Conversation } from '../../app/im/Conversation';
import { ConversationUtils } from '../../app/im/ConversationUtils';
import { ConversationVisibility } from '../../app/im/ConversationVisibility';
import { conversationRow } from '../../app/im/store/rows';
import { DISSOLVED, storedConversation } from '../../app/im/storedConversation';
import { setNotice } from '../../app/services/notices/notice';
import { commands } from './commands';
import { functions, platformConversations } from './functions';
import { serviceErrors } from './protocol';
import { service } from './service';
import { startMessaging } from './testPhone';

const [ME, OTHER, THIRD] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

const pause = (time?: number) => new Promise((resolve) => setTimeout(resolve, time));

const newGroup = (members = [ME, OTHER, THIRD]) => phone.people.group({ members });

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
    conversation = await phone.open(group);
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

  test('of a service is told only to whom it is for', async () => {
    const [own, foreign] = [ME, OTHER].map((userId) => phone.people.organisation(userId, '海淀校区'));
    for (const organisation of [own, foreign]) phone.people.say(organisation, 'org', '审批');
    const read = async (organisation: typeof own) => (await (await phone.open(organisation)).queryMessages()).length;
    expect([await read(own), await read(foreign)]).toEqual([1, 0]);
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
    const seen = await phone.open(secret);
    expect(seen.lastMessage).toBeUndefined();
    await expect(seen.queryMessages()).rejects.toThrow('CONVERSATION_LOG_REJECTED');
    await expect(seen.appSend({ type: MsgType.TEXT, content: '你好' })).rejects.toThrow('INVALID_MESSAGING_TARGET');
    await expect(seen.set('name', '改名')).rejects.toThrow('CONVERSATION_UPDATE_REJECTED');
  });
});

describe('members', () => {
  test('two people who add somebody at the same time keep both entries', async () => {
    const group = phone.people.group({ members: [ME, OTHER] });
    const [one, two] = await Promise.all([phone.open(group), phone.open(group)]);
    const add = (conversation: Conversation, id: string) =>
      conversation.add({ clientIds: [id], memberInfo: [{ id, name: id }], invitor: userInfo! });
    await Promise.all([add(one, 'u0027'), add(two, 'u0026')]);
    const { members, memberInfo } = await phone.open(group);
    expect([...members].sort()).toEqual(['u0026', 'u0027', OTHER, ME]);
    expect(memberInfo!.map(({ id }) => id).sort()).toEqual(['u0026', 'u0027', OTHER, ME]);
  });

  test('a new name does not take out somebody who was added since the phone last heard', async () => {
    const group = phone.people.group({ members: [ME, OTHER] });
    const added = { id: 'u0027', name: '邓丽华' };
    const client = velkuIM.IMClient!;
    const conversations = await client.getConversationList();
    const listing = jest.spyOn(client, 'getConversationList').mockResolvedValue(conversations);
    group.attributes.memberInfo.push(added);
    group.updatedAt += 1;
    await ConversationUtils.changeMemberInfo({ name: '曹老师' });
    listing.mockRestore();
    expect(group.attributes.memberInfo).toMatchObject([{ id: ME, name: '曹老师' }, { id: OTHER }, added]);
  });

  test('somebody who could not be added has no entry, and the caller hears of it', async () => {
    const group = phone.people.group({ members: [ME, OTHER] });
    group.blocked.add('u0027');
    const conversation = await phone.open(group);
    const clientIds = ['u0026', 'u0027'];
    const memberInfo = clientIds.map((id) => ({ id, name: id }));
    await expect(conversation.add({ clientIds, memberInfo, invitor: userInfo! })).rejects.toMatchObject({ clientIds: ['u0027'] });
    expect((await phone.open(group)).memberInfo!.map(({ id }) => id)).toEqual([ME, OTHER, 'u0026']);
  });
});

describe('a large group', () => {
  const people = Array.from({ length: 499 }, (_, index) => {
    const id = `65a1f0c3d2b4e5968778${index + 1000}`;
    return { id, name: `老师${index}`, avatar: `https://files.example.com/avatars/2026/09/${id}/picture-of-a-member-of-staff.jpg` };
  });

  test('of 500 people is founded, and everybody is named', async () => {
    const dropped = jest.fn();
    velkuIM.IMClient!.on('disconnect', dropped);
    const group = await ConversationUtils.createGroupConversation(people);
    expect([group.members.length, group.name]).toEqual([500, `${userInfo!.name},老师0,老师1`]);
    expect(new Set(group.memberInfo!.map(({ id }) => id))).toEqual(new Set(group.members));
    await group.remove(people.slice(1).map(({ id }) => id));
    expect((await phone.open(group)).members.sort()).toEqual([people[0].id, ME].sort());
    expect(dropped).not.toHaveBeenCalled();
  });

  test('is there with its first members if the others could not be added, and says so', async () => {
    const fail = jest.fn();
    setNotice({ fail } as any);
    const refusing = jest.spyOn(commands, 'conv add').mockImplementation(() => {
      throw serviceErrors.rejectedByApp();
    });
    const group = await ConversationUtils.createGroupConversation(people.slice(0, 40));
    refusing.mockRestore();
    expect(group.members).toHaveLength(16);
    expect(fail).toHaveBeenCalledWith('部分成员没有加入群聊，请重新添加');
  });
});

test('what several people change in a group at the same moment is all there, also for the links', async () => {
  const group = newGroup();
  const added = ['u0027', 'u0026', 'u0025'].map((id) => ({ id, name: id }));
  const opened = await Promise.all(added.map(() => phone.open(group)));
  await Promise.all([
    ...added.map((person, index) => opened[index].add({ clientIds: [person.id], memberInfo: [person], invitor: userInfo! })),
    ConversationVisibility.rmConversations([group]),
    opened[0].set('name', '教研组'),
  ]);
  const { memberInfo, ...rest } = await phone.open(group);
  expect(rest).toMatchObject({ name: '教研组', rmConversationMembers: [ME] });
  expect(memberInfo!.map(({ id }) => id).sort()).toEqual([...group.members].sort());
});

test('a group that was dissolved does not open, but a member who only says so closes nothing', async () => {
  const [dissolved, alive] = [newGroup(), newGroup()];
  for (const group of [dissolved, alive])
    functions.sendMsg({ world: phone.world, userId: OTHER, body: { convId: group.id, message: DISSOLVED } });
  await storedConversation(dissolved.id).destroy();
  const found = await Promise.all([dissolved, alive].map(({ id }) => ConversationUtils.getOwnConversation(id)));
  expect(found.map((group) => group?.id)).toEqual([undefined, alive.id]);
});

test('a member whom the link does not name yet is named in the open chat', async () => {
  const group = newGroup();
  const { creator, updatedAt, attributes } = group;
  group.cached = { creator, updatedAt, attributes: { ...attributes, memberInfo: attributes.memberInfo.slice(0, 2) } };
  const { conversation } = (await ConversationUtils.getConversationById(group.id))!;
  await new Promise((resolve) => (conversation as any).once('infoupdated', resolve));
  expect(conversation.get('memberInfo')).toHaveLength(3);
});

test('a group that is full takes nobody, and says so', async () => {
  const group = newGroup();
  for (let index = 0; group.members.size < 500; index++) group.members.add(`member ${index}`);
  const fail = jest.fn();
  setNotice({ fail } as any);
  const joining = ConversationUtils.groupJoinMembers(await phone.open(group), [{ id: 'u0027', name: '邓丽华' }]);
  await expect(joining).rejects.toThrow();
  expect(fail).toHaveBeenCalledWith('该群聊人数已满');
});

test('a group that admits by approval is asked by its members, and its managers let people in', async () => {
  const applicant = { id: 'u0027', name: '邓丽华' };
  const theirs = phone.people.group({ members: [OTHER, ME], needVerify: true });
  await (await phone.open(theirs)).add({ clientIds: [applicant.id], memberInfo: [applicant], invitor: userInfo! });
  expect(theirs.members.size).toBe(2);
  const { joinRequests } = platformConversations(phone.world);
  expect(joinRequests.messages.at(-1)).toMatchObject({ to: [OTHER] });

  const own = phone.people.group({ members: [ME, OTHER], needVerify: true });
  const arrived = phone.next('message');
  const body = { userInfo: applicant, groupConvId: own.id, toClients: [ME] };
  functions.groupVerify({ world: phone.world, userId: applicant.id, body });
  const [request] = await arrived;
  const updated = phone.next('messageupdate');
  await velkuIM.IMClient!.agreeGroupRequest(request);
  expect((await updated)[0]).toMatchObject({ id: request.id, userInfo: applicant, state: 1 });
  expect((await phone.open(own)).memberInfo).toContainEqual(applicant);
});

test('a conversation is off the list of whoever removed it, until they show it again', async () => {
  const group = newGroup();
  await ConversationVisibility.rmConversations([group]);
  await ConversationVisibility.rmConversations([group]);
  expect(group.attributes.rmConversationMembers).toEqual([ME, ME]);
  group.attributes.rmConversationMembers.push(OTHER);
  await ConversationVisibility.showConversations([group]);
  expect(group.attributes.rmConversationMembers).toEqual([OTHER]);
});

test('two people who remove a conversation at the same moment both keep it away', async () => {
  const group = newGroup();
  const { getAttributes } = velkuIM.IMClient!;
  const reading = jest.spyOn(velkuIM.IMClient!, 'getAttributes').mockImplementation(async (ids) => {
    const found = await getAttributes.call(velkuIM.IMClient, ids);
    group.attributes.rmConversationMembers = [OTHER];
    return found;
  });
  await ConversationVisibility.rmConversations([group]);
  reading.mockRestore();
  expect(group.attributes.rmConversationMembers).toEqual([OTHER, ME]);
});

test('pictures arrive in the order in which they were chosen, not in that of their uploads', async () => {
  const group = await phone.open(newGroup());
  const times = [60, 0, 30];
  const uploading = jest.spyOn(File.prototype, 'save').mockImplementation(async function (this: File) {
    await pause(times.shift());
    return Object.assign(this, { id: 'f1' });
  });
  const send = (width: number) => group.appSend({ type: MsgType.IMAGE, content: { uri: 'file:///a.jpg', width, height: 1, size: 1 } });
  await Promise.all([1, 2, 3].map(send));
  uploading.mockRestore();
  expect((await group.queryMessages()).map(({ width }) => width)).toEqual([1, 2, 3]);
});

test('a new name reaches the own entry of every conversation, and no other', async () => {
  const groups = [newGroup(), newGroup([OTHER, ME])];
  await ConversationUtils.changeMemberInfo({ name: '新名字' });
  for (const { attributes } of groups) {
    const names = Object.fromEntries(attributes.memberInfo.map(({ id, name }: { id: string; name: string }) => [id, name]));
    expect(names).toMatchObject({ [ME]: '新名字', [OTHER]: '韩梅' });
  }
  // The links don't know the new name yet, so the next start looks again.
  const write = jest.spyOn(service(phone.world), 'write');
  await ConversationUtils.changeMemberInfo({ name: '新名字' });
  expect(write).not.toHaveBeenCalled();
});

test('an attribute that was refused does not travel with the next one', async () => {
  const group = newGroup([OTHER, ME]);
  const conversation = await phone.open(group);
  await expect(conversation.set('managers', [])).rejects.toThrow();
  await conversation.set('refresh', '1');
  expect(group.attributes).toMatchObject({ managers: [OTHER], refresh: '1' });
});

test('a chat that exists already keeps what the service knows of it', async () => {
  const chat = phone.people.chat(ME, OTHER);
  chat.attributes.requestUserList = ['u0001'];
  const opened = await velkuIM.IMClient!.createConversation({ members: [OTHER], memberInfo: [] });
  expect(opened).toMatchObject({ id: chat.id, requestUserList: ['u0001'] });
  expect(opened.memberInfo).toHaveLength(2);
});

test('a conversation of three people is a group, though its founder passes it off as a private chat', async () => {
  const trap = phone.people.group({ members: [OTHER, THIRD, ME], name: '', isGroup: false });
  const opened = await phone.open(trap);
  expect([opened.isGroup, ConversationUtils.getConversationName(opened)]).toEqual([true, '群聊']);
  expect((await velkuIM.IMClient!.getPrivateConversation(THIRD))?.id).not.toBe(trap.id);
});

test('attributes of other shapes cost no conversation its row', async () => {
  const group = phone.people.group({ members: [ME, OTHER], rmConversationMembers: 5, managers: 'u0029', orgInfo: 5 });
  group.attributes.name = { 名: '教研组' };
  group.attributes.memberInfo = [null, { id: ME, name: { 姓: '曹' } }, { id: OTHER, name: '韩梅' }];
  const row = conversationRow(await phone.open(group), { userId: ME });
  expect(row).toMatchObject({ isShow: true, name: '{"名":"教研组"}', memberInfo: [{ name: '{"姓":"曹"}' }, { name: '韩梅' }] });
});
