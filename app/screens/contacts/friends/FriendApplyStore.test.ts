import { connectSandbox } from '../../../../sandbox/inProcess';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi } from '../../../im/FriendApi';
import { FriendRequestStatus } from '../../../im/friendRequestStatus';
import { FriendApplyStore, otherParty } from './FriendApplyStore';

jest.mock('../../../im/ConversationUtils', () => ({ ConversationUtils: { createConversation: jest.fn() } }));
jest.mock('../../../im/ConversationVisibility', () => ({}));

test('after an agreement the list is right even though the first message failed', async () => {
  await connectSandbox().signIn(1);
  jest.mocked(ConversationUtils.createConversation).mockRejectedValue(new Error('offline'));

  const store = new FriendApplyStore({} as never);
  await store.getFriendApplyList();
  const request = store.data!.find(({ status, receiver }) => status === FriendRequestStatus.waitting && receiver.id === userInfo!.userId)!;
  await store.agree(request);
  expect(store.data!.find(({ id }) => id === request.id)).toMatchObject({ status: FriendRequestStatus.added });
  expect(store.data!.map((item) => otherParty(item).id)).not.toContain(userInfo!.userId);
});

test('a second tap on the button that deletes a request finds nothing to delete', async () => {
  await expect(new FriendApplyStore({} as never).deleteFriendApply()).resolves.toBeUndefined();
});

test('a request that was answered on another phone is shown so after a tap', async () => {
  await connectSandbox().signIn(1);
  const store = new FriendApplyStore({} as never);
  await store.getFriendApplyList();
  const request = store.data!.find(({ status, receiver }) => status === FriendRequestStatus.waitting && receiver.id === userInfo!.userId)!;
  await FriendApi.agreeFriendApply(request.id);
  await store.agree(request);
  expect(store.data!.find(({ id }) => id === request.id)).toMatchObject({ status: FriendRequestStatus.added });
});
