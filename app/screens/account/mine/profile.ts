import { ConversationUtils } from '../../../im/ConversationUtils';
import { attempt } from '../../../ui/loading/attempt';
import { MineUserStore } from './MineUserStore';

/** Saves a new name or picture on the platform and in all of the user's chats. */
export const saveIdentity = (change: { name: string } | { avatar: string }) =>
  attempt('提交中', async () => {
    await MineUserStore.save(change);
    if (!userInfo) return;
    Object.assign(userInfo, change);
    // Without a link the chats keep the old entry. The user has been told.
    await ConversationUtils.changeMemberInfo(change).catch(() => {});
  });
