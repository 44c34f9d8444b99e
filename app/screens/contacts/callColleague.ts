import { AppStore } from '../../stores/AppStore';

const COLLEAGUE = 4;

/** Lets the user choose how to call; a colleague is dialled through the phone's own dialler. */
export function callColleague({ phone, name }: { phone: string; name: string }) {
  if (!phone) return;
  AppStore.setCallVisible(true);
  AppStore.setIdCallType(COLLEAGUE);
  AppStore.setCallboundInfo({ phone, id: phone, name, callingOptions: () => ({ key: phone, name }) });
}
