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
    // There can be hundreds of chats, so nobody waits for them. Without a link they keep the old entry for now.
    void ConversationUtils.changeMemberInfo(change).catch(() => {});
  });
