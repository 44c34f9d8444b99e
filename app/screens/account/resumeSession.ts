import { ConversationUtils } from '../../im/ConversationUtils';
import { StorageHelper } from '../../services/StorageHelper';
import { TenantEnv } from '../../services/TenantEnv';
import { UserStatus } from '../../services/userInfo';
import { UserApi } from './api';
import { SessionService } from './SessionService';

const isStatusAbnormal = (status: UserStatus) => [UserStatus.Unregistered, UserStatus.UnFinished, UserStatus.UnActivated].includes(status);

/**
 * Deletes data that another build type stored, because its servers and logins are useless here. The first start also deletes a stored
 * login: an iPhone keeps its encrypted storage when the app is deleted.
 */
async function checkBuildType() {
  const last = await StorageHelper.get<string>('buildType');
  if (!last) await StorageHelper.delete('loginInfo');
  else if (last !== BuildType) await StorageHelper.clear();
  await StorageHelper.set('buildType', BuildType);
}

/** Resumes the session of the stored login. Returns whether that worked. */
export async function resumeSession() {
  // If the phone's storage is full, this fails. The user can still use the app.
  await checkBuildType().catch(() => {});
  try {
    if (!(await StorageHelper.get('loginInfo'))) return false;
    void TenantEnv.endStoredVisit().catch(() => {});
    const choice = TenantEnv.getCurrent();
    // Both requests run at the same time, to keep the start short.
    const remarks = ConversationUtils.getRemarksList();
    remarks.catch(() => {});
    const { userInfo: user } = await UserApi.verifyLoginStatus();
    if (user?.status === UserStatus.Activated) {
      // If the user has left their organisation, the request for the remarks was refused and is repeated.
      const [before, now] = [await choice, await TenantEnv.getCurrent()];
      const stays = before.tenantId === now.tenantId && before.orgId === now.orgId;
      await SessionService.init(stays ? remarks : undefined);
      return true;
    }
    if (user && isStatusAbnormal(user.status)) await StorageHelper.delete('loginInfo');
  } catch {
    // The HTTP client has told the user, who must log in again.
  }
  return false;
}

let atStart: Promise<boolean> | undefined;

/** Starts before the first screen is drawn, so that the answer comes early. */
export const resumeAtStart = () => (atStart ??= resumeSession());
