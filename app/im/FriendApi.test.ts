import { connectSandbox } from '../../sandbox/inProcess';
import { FriendApi } from './FriendApi';
import { FriendRequestStatus } from './friendRequestStatus';

const { signIn } = connectSandbox();

beforeEach(() => signIn(1));

test('a request that is agreed to makes two friends, until one of them leaves', async () => {
  const [me, other] = ['u0001', 'u0004'];
  await FriendApi.createFriendRequest(other, '我是王静');

  await signIn(4);
  const request = (await FriendApi.getFriendApplyList()).find(({ createdBy }) => createdBy.id === me)!;
  expect(request).toMatchObject({ verification: '我是王静', status: FriendRequestStatus.waitting, receiver: { id: other } });
  await FriendApi.agreeFriendApply(request.id);
  expect(await FriendApi.isFriend(me)).toBe(true);

  await signIn(1);
  expect((await FriendApi.getFriendList('刘')).map(({ friendId }) => friendId)).toEqual([other]);
  await FriendApi.deleteFriend(other);
  expect(await FriendApi.getContactDetail(other)).toMatchObject({ isFriend: false, name: '刘洋' });
});

test('a remark is the writer’s own, and finds the person', async () => {
  await FriendApi.updateMemberRemark('u0002', '老李');
  expect(await FriendApi.getRemarks()).toContainEqual({ id: 'u0002', remark: '老李' });
  expect(await FriendApi.getContactList('老李')).toMatchObject([{ id: 'u0002', sysName: '李明', isOnlyFriend: false }]);

  await FriendApi.updateMemberRemark('u0002', '');
  expect(await FriendApi.getContactList('老李')).toEqual([]);
  await signIn(3);
  expect(await FriendApi.getRemarks()).toEqual([]);
});

test('friends of other institutions are found as friends alone', async () => {
  expect(await FriendApi.getContactList('彭雨薇')).toMatchObject([{ isOnlyFriend: true, remarkName: '彭校长', phone: '13800138031' }]);
});

test('the conversation pinned last stands first', async () => {
  for (const id of ['a', 'b', 'a']) await FriendApi.setTopConversation(id);
  expect(await FriendApi.getTopConversationList()).toEqual([{ conversationId: 'a' }, { conversationId: 'b' }]);
  await FriendApi.cancelTopConversation('a');
  expect(await FriendApi.getTopConversationList()).toEqual([{ conversationId: 'b' }]);
});
