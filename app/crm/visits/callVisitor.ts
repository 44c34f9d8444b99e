import { AppStore, CalledParty } from '../../services/AppStore';
import type { VisitRecord } from '../../services/visits/VisitRecord';

/** Lets the user choose how to call the parent of a visit. */
export const callVisitor = ({ phone = '', pubFamilyId = '', pubFamilyName = '' }: Partial<VisitRecord>) =>
  AppStore.offerCall(CalledParty.visitor, {
    phone,
    id: pubFamilyId,
    name: pubFamilyName,
    callingOptions: () => ({ key: pubFamilyId, name: pubFamilyName, familyId: pubFamilyId }),
  });
