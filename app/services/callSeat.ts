import { setOffLine } from '../native/callSeat';
import { AppStore } from '../stores/AppStore';

/** Signs the call seat out, when it is signed in. */
export async function unRegisterCallVox() {
  if (!AppStore.isCallRegistered) return;
  await setOffLine();
  AppStore.setCallRegistered(false);
  AppStore.setIsSignLoading(false);
  AppStore.setIsSigned(false);
}
