import { attempt } from '../../ui/attempt';
import { MineUserStore } from './MineUserStore';

/** Saves a new name or picture: on the platform, and wherever others see the user. */
export const saveIdentity = (change: { name: string } | { avatar: string }) =>
  attempt('提交中', async () => {
    await MineUserStore.save(change);
    if (userInfo) Object.assign(userInfo, change);
  });
