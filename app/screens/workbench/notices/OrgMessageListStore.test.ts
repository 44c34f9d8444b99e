/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { functions } from '../../../../sandbox/messaging/functions';
import { service } from '../../../../sandbox/messaging/service';
import { startMessaging } from '../../../../sandbox/messaging/testPhone';
import { workNotices } from '../../../../sandbox/workNotices';
import { MessageCategoryType, MessageWorkType } from '../../../im/syncTypes';
import { OrgMessageApi } from './api';
import { OrgMessageListStore } from './OrgMessageListStore';

const [ME, EMPTY, OTHER] = ['u0001', 't1-o-3', 't1-o'];

let phone: Awaited<ReturnType<typeof startMessaging>>;
let list: OrgMessageListStore;
let said = 0;

const navigation = { isFocused: jest.fn(() => true), setParams: () => {} } as any;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterEach(() => list.stop());
afterAll(() => phone.close());

const say = (orgId = EMPTY, workType = MessageWorkType.CHECK_DETAIL) =>
  workNotices(phone.world).tell({
    to: ME,
    orgId,
    workType,
    category: MessageCategoryType.OTHER,
    functionName: '待我审批',
    icon: 'approvals',
    title: String(++said),
    alert: [],
  });

const conversationOf = (orgId: string) => phone.open(workNotices(phone.world).channelOf(ME, orgId));

const titles = () => list.messageList.map(({ viewMessage }) => Number(viewMessage!.title));

async function until(isSo: () => boolean) {
  while (!isSo()) await new Promise((resolve) => setTimeout(resolve, 20));
}

test('what arrives while the list opens, and while the link is down, is there once, in its place, and read', async () => {
  const conversation = await conversationOf(EMPTY);
  list = new OrgMessageListStore(navigation);
  const opened = list.start({ conversation });
  say();
  await opened;
  await until(() => titles().length === 1);
  // Until then the client would still tell of what was read before.
  await new Promise((resolve) => setTimeout(resolve, 1100));

  const client = velkuIM.IMClient!;
  const reconnected = phone.next('reconnect');
  phone.people.cut(client.id, 300);
  for (let count = 0; count < 40; count++) say();
  await reconnected;
  await until(() => titles().length === 41);
  expect(titles()).toEqual(Array.from({ length: 41 }, (_, index) => index + 1));
  const channel = workNotices(phone.world).channelOf(ME, EMPTY);
  await until(() => !service(phone.world).countsOf(channel, ME).unread);
});

test('a searched notice is shown whatever was chosen before, also in another organisation', async () => {
  list = new OrgMessageListStore(navigation);
  await list.start({ conversation: await conversationOf(OTHER) });
  await list.onMessageCategorySelectListen({ category: { name: '考勤打卡', value: MessageCategoryType.ATTENDANCE_CLOCK } });
  expect(list.shownList).toEqual([]);
  list.onWaitHandleCloseListen();

  const searched = say();
  for (let count = 0; count < 30; count++) say();
  list.takeParams({ conversation: await conversationOf(EMPTY), messageId: searched.id });
  await until(() => !list.isLoading);
  expect(list.org.id).toBe(EMPTY);
  expect(list.shownList.map(({ id }) => id)).toContain(searched.id);
});

test('a searched notice is found when the link is back that dropped on the way to it; one that is gone is searched no more', async () => {
  const searched = say();
  for (let count = 0; count < 150; count++) say();
  const conversation = await conversationOf(EMPTY);
  const reconnected = phone.next('reconnect');
  const ask = conversation.queryMessages.bind(conversation);
  jest.spyOn(conversation, 'queryMessages').mockImplementationOnce(async (options) => {
    const newest = await ask(options);
    phone.people.cut(velkuIM.IMClient!.id, 300);
    return newest;
  });
  list = new OrgMessageListStore(navigation);
  await list.start({ conversation, messageId: searched.id });
  expect(list.messageList).toHaveLength(15);
  await reconnected;
  await until(() => !list.isLoading && list.messageList.some(({ id }) => id === searched.id));
  expect(list.searchedMessageId).toBe(searched.id);

  list.takeParams({ conversation, messageId: 'gone' });
  await until(() => !list.isLoading);
  expect(list.searchedMessageId).toBe('');
});

test('a notice that was deleted stays so, whatever an older copy of it says', async () => {
  const conversation = await conversationOf(EMPTY);
  const { id } = say();
  list = new OrgMessageListStore(navigation);
  await list.start({ conversation });
  const record = list.messageList.at(-1)!;
  expect(record.id).toBe(id);
  const change = (fields: object) =>
    functions.updateWorkMessage({ world: phone.world, userId: ME, body: { oldMessage: { ...record, ...fields } } });
  change({ isDelete: true });
  await until(() => !list.messageList.includes(record));
  change({ isRead: true });
  await list.onFilterCloseListen();
  expect(list.messageList.map((row) => row.id)).not.toContain(id);
});

test('"全部已处理" speaks of those that a filter shows, and of all without one', async () => {
  const { ATTENDANCE_CLOCK, OTHER: SHOWN } = MessageCategoryType;
  const ids = [say(), say()].map(({ id }) => id);
  const ask = jest.spyOn(OrgMessageApi, 'getLaterMesList').mockRejectedValueOnce(new Error('refused'));
  const handle = jest.spyOn(OrgMessageApi, 'cancelWaitHandle').mockResolvedValue(undefined as never);
  list = new OrgMessageListStore(navigation);
  await list.start({ conversation: await conversationOf(EMPTY) });
  await list.onWaitHandleClickListen();
  expect(list.isMissing).toBe(true);
  ask.mockResolvedValue([...ids, 'hidden']);
  await list.reload();
  expect(list.isMissing).toBe(false);
  for (const value of [ATTENDANCE_CLOCK, SHOWN]) {
    await list.onMessageCategorySelectListen({ category: { name: '', value } });
    await list.onAllHandleListen();
  }
  await list.onFilterCloseListen();
  await list.onAllHandleListen();
  expect(handle.mock.calls.map(([{ messageIds }]) => messageIds)).toEqual([ids, []]);
  expect(list.waitHandleList).toEqual([]);
});

test('a notice that comes while the user looks at something else is unread until they are back', async () => {
  list = new OrgMessageListStore(navigation);
  await list.start({ conversation: await conversationOf(EMPTY) });
  navigation.isFocused.mockReturnValue(false);
  const { id } = say(EMPTY, MessageWorkType.READ_ONLY);
  const record = () => list.messageList.find((row) => row.id === id)!;
  await until(() => !!record());
  list.onCardDrawn(record());
  expect(list.latest(record()).isRead).toBe(false);
  navigation.isFocused.mockReturnValue(true);
  list.markRead();
  expect(list.latest(record()).isRead).toBe(true);
});
