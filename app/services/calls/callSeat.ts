import { addListener, hangUp, isBusy, registerSip, removeListener, setOffLine } from '../../native/callSeat';
import { AppStore } from '../AppStore';
import { apiHzClient } from '../http/HttpClient';
import { emitAppEvent } from '../notices/appEvents';
import { notice } from '../notices/notice';
import { type OrganisationHeaders, TenantEnv } from '../session/TenantEnv';
import { newestOnly } from '../utils/newestOnly';

/** The SIP account of the call seat. */
export interface CallDeploy {
  sipAccount: string;
  sipPwd: string;
  sipServer: string;
  sipPort: string;
}

const FAILED = '签入失败，请重试';
const NO_NUMBER = '当前机构您没有绑定外呼号码，请你先绑定外呼号码后再使用';
const OTHER_NUMBER = '外呼号码改变，请重新签入';

/** Whether a staff member, by default the user, has an outbound-call number in the organisation. */
export const verifyStaffStatus = (userId?: string, headers?: OrganisationHeaders) =>
  apiHzClient.ask('call/getStaffStatus', { params: { userId }, headers });

export const getCallSignData = (headers?: OrganisationHeaders) => apiHzClient.get<CallDeploy | null>('call/getDeploy', { headers });

/** The organisation that the seat was signed in for. */
let ownOrganisation: OrganisationHeaders | undefined;

const attempts = newestOnly();

/** The seat's dialog. */
const CallVoxModal = (message: string) => notice.alert('', message, () => AppStore.setIsSignLoading(false));

function failSignIn() {
  AppStore.setIsSignLoading(false);
  notice.text(FAILED);
}

/** Signs the user's call seat in, for the current organisation. */
export async function registerCallVox() {
  // A call goes on when its seat has signed out, and a new registration would end it.
  if (isBusy()) return notice.text('正在通话中，请结束后再签入');
  const isWanted = attempts();
  AppStore.setIsSignLoading(true);
  try {
    const organisation = await TenantEnv.getHeaders();
    if (!organisation.VKTT) return failSignIn();
    const hasNumber = await verifyStaffStatus(undefined, organisation);
    const { sipAccount, sipPwd, sipServer, sipPort } = (hasNumber && (await getCallSignData(organisation))) || {};
    // The user has signed out meanwhile, perhaps to go on in another organisation.
    if (!isWanted()) return;
    ownOrganisation = organisation;
    if (!hasNumber) {
      await unRegisterCallVox();
      AppStore.setIsOpenCall(false);
      return CallVoxModal(NO_NUMBER);
    }
    if (!sipAccount || !sipPwd || !sipServer || !sipPort) return failSignIn();
    AppStore.setSipAccount(sipAccount);
    await registerSip(sipAccount, sipPwd, sipServer, sipPort).catch(failSignIn);
  } catch {
    if (isWanted()) AppStore.setIsSignLoading(false);
  }
}

/** Signs the call seat out, when it is signed in or about to be. */
export async function unRegisterCallVox() {
  attempts();
  if (!AppStore.isCallRegistered && !AppStore.isSignLoading) return;
  removeListener();
  await setOffLine();
  AppStore.setCallRegistered(false);
  AppStore.setIsSignLoading(false);
  AppStore.setIsSigned(false);
}

/**
 * Checks that the seat's number still belongs to the user, and otherwise ends the call and signs the seat out. Returns the
 * result. It asks about the seat's organisation, because the current one may be another.
 */
export async function checkSeat() {
  if (!(await verifyStaffStatus(undefined, ownOrganisation))) {
    await unRegisterCallVox();
    AppStore.setIsOpenCall(false);
    await hangUp();
    CallVoxModal(NO_NUMBER);
    return false;
  }
  const deploy = await getCallSignData(ownOrganisation);
  if (deploy?.sipAccount === AppStore.sipAccount) return true;
  await unRegisterCallVox();
  CallVoxModal(OTHER_NUMBER);
  await hangUp();
  return false;
}

export const addListenerCallVox = () =>
  addListener({
    onRegistrationOk() {
      AppStore.setIsSignLoading(false);
      if (AppStore.isSigned) notice.text('签入成功');
      AppStore.setCallRegistered(true);
      AppStore.setIsOpenCall(true);
      AppStore.setIsSigned(false);
    },
    onRegistrationProgress: () => AppStore.setIsSignLoading(true),
    onRegistrationFailed() {
      AppStore.setCallRegistered(false);
      failSignIn();
    },
    onIncomingCallReceived() {
      emitAppEvent('SeatIsCalled');
      void checkSeat().catch(() => {});
    },
  });
