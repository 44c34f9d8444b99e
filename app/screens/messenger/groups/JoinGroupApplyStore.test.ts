/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { conversations } from '../../../../sandbox/messaging/conversations';
import { functions, platformConversations } from '../../../../sandbox/messaging/functions';
import { service } from '../../../../sandbox/messaging/service';
import { startMessaging } from '../../../../sandbox/messaging/testPhone';
import { FriendApi } from '../../../im/FriendApi';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import { JoinApplyState, JoinGroupApplyStore } from './JoinGroupApplyStore';

const [ME, APPLICANT] = ['u0030', 'u0027'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

beforeAll(async () => {
  phone = await startMessaging();
  await phone.signIn(ME);
});

afterAll(() => phone.close());

const newGroup = () => phone.people.group({ members: [ME], needVerify: true });

function ask({ id }: { id: string }, verification = '') {
  const body = { userInfo: { id: APPLICANT, name: '邓丽华' }, verification, groupConvId: id, toClients: [ME] };
  functions.groupVerify({ world: phone.world, userId: APPLICANT, body });
}

async function openRequests() {
  const conversation = await phone.open(platformConversations(phone.world).joinRequests);
  await ChatLocalDb.insertConversations([conversation]);
  const store = new JoinGroupApplyStore(conversation);
  await store.initData();
  return store;
}

test('a request is agreed to when the person is in the group, and not before', async () => {
  const group = newGroup();
  group.blocked.add(APPLICANT);
  ask(group);
  const store = await openRequests();
  await store.agree(store.msg![0]);
  expect(store.msg![0].state).toBe(JoinApplyState.WAITING);

  group.blocked.clear();
  await store.agree(store.msg![0]);
  expect(store.msg![0].state).toBe(JoinApplyState.AGREE);
  expect(group.members).toContain(APPLICANT);
});

test('a person who was let in when the link broke is named and welcomed by the second try', async () => {
  const group = newGroup();
  ask(group);
  const store = await openRequests();
  const { addMembers } = service(phone.world);
  jest.spyOn(service(phone.world), 'addMembers').mockImplementationOnce((...call) => {
    phone.people.cut(ME);
    return addMembers.apply(service(phone.world), call);
  });
  expect(await store.agree(store.msg![0])).toBe(false);
  expect(group.members).toContain(APPLICANT);
  expect(group.attributes.memberInfo).toHaveLength(1);
  await store.agree(store.msg![0]);
  expect(group.attributes.memberInfo).toHaveLength(2);
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(group.messages).toHaveLength(1);
});

test('a person whom two managers let in at the same moment is welcomed once', async () => {
  const group = newGroup();
  ask(group);
  const managers = [await openRequests(), await openRequests()];
  await Promise.all(managers.map((store) => store.agree(store.msg![0])));
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(group.messages.map(({ data }) => data)).toEqual(['邓丽华加入了群聊']);
});

test('nobody is asked to let a stranger into a private chat', async () => {
  ask(phone.people.chat(ME, 'u0029'), '让我进来');
  expect((await openRequests()).msg!.map(({ verification }) => verification)).not.toContain('让我进来');
});

test('requests to a group that is gone are not listed, nor those that were cleared', async () => {
  const [gone, group] = [newGroup(), newGroup()];
  ask(gone, '一');
  ask(group, '二');
  conversations(phone.world).remove(gone);
  const store = await openRequests();
  const shown = ({ msg }: JoinGroupApplyStore) => msg!.map(({ verification }) => verification).filter(Boolean);
  expect(shown(store)).toEqual(['二']);

  await store.removeJoinApply();
  expect((await openRequests()).msg).toEqual([]);
  ask(group, '三');
  expect(shown(await openRequests())).toEqual(['三']);
});

test('whoever asks under another name is listed and let in under their own', async () => {
  const group = newGroup();
  ask(group);
  jest.spyOn(FriendApi, 'searchUser').mockResolvedValue({ id: APPLICANT, name: '孙浩', friend: false });
  const store = await openRequests();
  expect(store.msg![0].userInfo.name).toBe('孙浩');
  await store.agree(store.msg![0]);
  expect(group.attributes.memberInfo.at(-1)).toMatchObject({ id: APPLICANT, name: '孙浩' });
});
