import { action, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi, type FriendRequest } from '../../../im/FriendApi';
import { FriendRequestStatus } from '../../../im/friendRequestStatus';
import { ChatLocalDb } from '../../../im/store/ChatLocalDb';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import { popOwnStack } from '../../../navigation/popOwnStack';
import { AppStore } from '../../../services/AppStore';
import { openPrivateChat } from '../../../stores/openChat';
import { showAgain } from '../../../stores/showAgain';
import { attempt } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';

export const isOwn = ({ createdBy }: FriendRequest) => createdBy.id === userInfo?.userId;

/** The other person of a request. */
export const otherParty = (request: FriendRequest) => (isOwn(request) ? request.receiver : request.createdBy);

const log = (error: unknown) => console.log('[FriendApplyScreen]', error);

export class FriendApplyStore extends RecordStore<FriendRequest[]> {
  @observable accessor isRefreshing = false;
  /** The request that a long press chose for deletion. */
  @observable.ref accessor deleteItem: FriendRequest | undefined;

  constructor(private readonly navigation: ScreenProperties<object>['navigation']) {
    super(null, FriendApi.getFriendApplyList);
  }

  initData = async () => {
    await this.getFriendApplyList();
    await this.markSeen().catch(log);
  };

  getFriendApplyList = async () => {
    this.setRefreshing(true);
    await this.loadQuietly();
    this.setRefreshing(false);
  };

  agree = ({ id, createdBy }: FriendRequest) =>
    attempt('提交中', async () => {
      try {
        await FriendApi.agreeFriendApply(id);
        // From here on the two are friends, even if the first message cannot be sent.
        await this.greet(createdBy).catch(log);
      } finally {
        // After a refusal, too: the request may have been answered on another phone, or the last reply got lost.
        await this.getFriendApplyList();
      }
    });

  resendApply = ({ verification, receiver }: FriendRequest) => ConversationUtils.createFriendRequest(verification, receiver.id).catch(log);

  onPressFriend = (request: FriendRequest) => {
    if (request.status === FriendRequestStatus.added) void openPrivateChat(otherParty(request), () => popOwnStack(this.navigation));
  };

  @action.bound onLongPress(request: FriendRequest) {
    this.deleteItem = request;
  }

  @action.bound closeModal() {
    this.deleteItem = undefined;
  }

  deleteFriendApply = async () => {
    const request = this.deleteItem;
    // A second tap may come while the dialog closes.
    if (!request) return;
    this.closeModal();
    await FriendApi.deleteFriendApply(request.id).then(this.getFriendApplyList, log);
  };

  private async greet(person: FriendRequest['createdBy']) {
    const conversation = await ConversationUtils.createConversation(person);
    await conversation.appSend({ type: MsgType.TEXT, content: '我通过了你的朋友验证，现在我们可以开始聊天了' }).catch(log);
    await ChatLocalDb.insertConversations([conversation]);
    await showAgain(conversation);
  }

  /** Removes the badge, and allows the senders of the requests on the screen to ask again. */
  private async markSeen() {
    const conversation = await ConversationUtils.getFriendApplySysConByUserId(userInfo!.userId);
    if (!conversation) return;
    await conversation.read();
    await conversation.set('requestUserList', []);
    await ChatLocalDb.insertConversations([conversation]);
    AppStore.setUnreadFriendApplyNum(0);
  }

  @action private setRefreshing(value: boolean) {
    this.isRefreshing = value;
  }
}
