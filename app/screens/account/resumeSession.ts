import { ConversationUtils } from '../../im/ConversationUtils';
import { isExpired } from '../../services/http/refusal';
import { StorageHelper } from '../../services/session/StorageHelper';
import { TenantEnv } from '../../services/session/TenantEnv';
import { UserStatus } from '../../services/session/userInfo';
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

/** After so many milliseconds the line is slow enough to prepare the messaging client meanwhile. */
const SLOW_ANSWER = 200;

async function openStoredSession(isQuiet?: boolean) {
  void TenantEnv.endStoredVisit().catch(() => {});
  const choice = TenantEnv.getCurrent();
  // Both requests run at the same time, to keep the start short.
  const remarks = ConversationUtils.getRemarksList(true);
  remarks.catch(() => {});
  const loading = setTimeout(() => velkuIM.init(), SLOW_ANSWER);
  const { userInfo: user } = await UserApi.verifyLoginStatus(isQuiet).finally(() => clearTimeout(loading));
  if (user.status !== UserStatus.Activated) {
    if (isStatusAbnormal(user.status)) await StorageHelper.delete('loginInfo');
    return 'AccountStack';
  }
  // If the user has left their organisation, the request for the remarks was refused and is repeated.
  const [before, now] = [await choice, await TenantEnv.getCurrent()];
  const stays = before.tenantId === now.tenantId && before.orgId === now.orgId;
  await SessionService.init(stays ? remarks : undefined);
  return 'MainStack';
}

/**
 * Resumes the session of the stored login, and returns what the app opens with. Undefined if the service could not be reached: that says
 * nothing about the login.
 */
export async function resumeSession(isQuiet?: boolean) {
  // If the phone's storage is full, this fails. The user can still use the app.
  await checkBuildType().catch(() => {});
  if (!(await StorageHelper.get('loginInfo').catch(() => null))) return 'AccountStack';
  try {
    return await openStoredSession(isQuiet);
  } catch (error) {
    return isExpired(error) ? 'AccountStack' : undefined;
  }
}

let atStart: ReturnType<typeof resumeSession> | undefined;

/** Asks before the first screen is drawn, so that the answer comes early. */
export const askAtStart = () => void (atStart = resumeSession());

/** The answer of the start holds once: Android can draw the first screen again, hours later. */
export function resumeAtStart() {
  const answer = atStart ?? resumeSession();
  atStart = undefined;
  return answer;
}
