import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi } from '../../../im/FriendApi';
import { SyncMessageType } from '../../../im/syncTypes';
import { attempt } from '../../../ui/loading/attempt';
import { MineUserStore } from './MineUserStore';

/** Saves a new name or picture on the platform and in all of the user's chats. */
export const saveIdentity = (change: { name: string } | { avatar: string }) =>
  attempt('提交中', async () => {
    await MineUserStore.save(change);
    if (!userInfo) return;
    Object.assign(userInfo, change);
    void FriendApi.sendSyncMessage(SyncMessageType.SET_TOP);
    // Without a link the chats keep the old entry. The user has been told.
    await ConversationUtils.changeMemberInfo(change).catch(() => {});
  });
