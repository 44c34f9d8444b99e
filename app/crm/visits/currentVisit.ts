import { unlessRefused } from '../../services/http/refusal';
import { movedOn } from '../../services/notices/movedOn';
import { ParentApi } from '../../services/parents/ParentApi';
import { VisitListType, visitStatusNames } from '../../services/visits/VisitRecord';
import { attempt } from '../../ui/loading/attempt';

/**
 * To be called before an appointment or a visit is changed. The inviter and the front desk work on the same ones, and what a screen shows may be
 * old: a parent who has been received meanwhile must not become a no-show. Resolves with the record as it is now. The platform does not show
 * everybody every parent's records: then there is none, and it decides alone.
 */
export async function currentVisit(id: string, wanted: VisitListType) {
  const visit = await unlessRefused(ParentApi.getParentVisAptDetails({ id }, 'refused'), undefined);
  if (!visit?.status || visit.status === wanted) return visit;
  return movedOn('预约', visitStatusNames[visit.status]);
}

/** Deletes an appointment, or notes that nobody came. Returns false if that failed; the user has then been told why. */
export const endAppointment = (id: string, send: (id: string) => Promise<unknown>) =>
  attempt('提交中...', async () => {
    await currentVisit(id, VisitListType.reservation);
    await send(id);
  });
