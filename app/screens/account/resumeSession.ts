import { ConversationUtils } from '../../im/ConversationUtils';
import { StorageHelper } from '../../services/StorageHelper';
import { TenantEnv } from '../../services/TenantEnv';
import { UserStatus } from '../../services/userInfo';
import { UserApi } from './api';
import { SessionService } from './SessionService';

const isStatusAbnormal = (status: UserStatus) => [UserStatus.Unregistered, UserStatus.UnFinished, UserStatus.UnActivated].includes(status);

/**
 * What another build type stored, its servers and logins, means nothing to this one. An iPhone keeps its encrypted storage when
 * the app is deleted: at the first start, a login in it is from before.
 */
async function checkBuildType() {
  const last = await StorageHelper.get<string>('buildType');
  if (!last) await StorageHelper.delete('loginInfo');
  else if (last !== BuildType) await StorageHelper.clear();
  await StorageHelper.set('buildType', BuildType);
}

/** Opens the session of the stored login again; tells whether there is one. */
export async function resumeSession() {
  // A phone without any room left cannot note it: its user gets in all the same.
  await checkBuildType().catch(() => {});
  try {
    if (!(await StorageHelper.get('loginInfo'))) return false;
    void TenantEnv.endStoredVisit().catch(() => {});
    const choice = TenantEnv.getCurrent();
    // Both answers are needed, and every start would wait for one after the other.
    const remarks = ConversationUtils.getRemarksList();
    remarks.catch(() => {});
    const { userInfo: user } = await UserApi.verifyLoginStatus();
    if (user?.status === UserStatus.Activated) {
      // In the name of an organisation that the user has left, the remarks were refused.
      const [before, now] = [await choice, await TenantEnv.getCurrent()];
      const stays = before.tenantId === now.tenantId && before.orgId === now.orgId;
      await SessionService.init(stays ? remarks : undefined);
      return true;
    }
    if (user && isStatusAbnormal(user.status)) await StorageHelper.delete('loginInfo');
  } catch {
    // The client has told the user, who logs in anew.
  }
  return false;
}

let atStart: Promise<boolean> | undefined;

/** Asked before there is a screen, so that the answer is there when the first one has been drawn. */
export const resumeAtStart = () => (atStart ??= resumeSession());
