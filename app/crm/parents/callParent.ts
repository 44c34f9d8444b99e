import { AppStore, CalledParty } from '../../services/AppStore';
import type { ParentRecord } from '../../services/parents/ParentRecord';

/** Lets the user choose how to call a parent, at one of their numbers. */
export const callParent = ({ id, name, phone }: Pick<ParentRecord, 'id' | 'name' | 'phone'>, needUpdate?: boolean) =>
  AppStore.offerCall(CalledParty.parent, { phone, id, name, needUpdate, callingOptions: () => ({ key: id, name, familyId: id }) });

/** The colour of a parent's call button: green while nobody is called, red while this parent is, grey while somebody else is. */
export function callColor(id: string) {
  const { key } = AppStore.isCalling;
  if (!key) return '#95E031';
  return key === id ? '#FF3F56' : '#A7A7A7';
}
