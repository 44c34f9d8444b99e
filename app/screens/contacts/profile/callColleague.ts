import { AppStore, CalledParty } from '../../../services/AppStore';

/** Lets the user choose how to call. */
export function callColleague({ phone, name }: { phone: string; name: string }) {
  if (phone) AppStore.offerCall(CalledParty.colleague, { phone, id: phone, name, callingOptions: () => ({ key: phone, name }) });
}
