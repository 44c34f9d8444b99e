import { RecordGone, unlessRefused } from '../../services/http/refusal';
import { movedOn } from '../../services/notices/movedOn';
import { ParentApi } from '../../services/parents/ParentApi';
import { VisitListType, visitStatusNames } from '../../services/visits/VisitRecord';
import { attempt } from '../../ui/loading/attempt';

/**
 * To be called before an appointment or a visit is changed. The inviter and the front desk work on the same ones, and what a screen shows may be
 * old: a parent who has been received meanwhile must not become a no-show. Resolves with the record as it is now. The platform does not show
 * everybody every parent's records: then it refuses or gives none, and decides alone.
 */
export async function currentVisit(id: string, wanted: VisitListType) {
  const record = ParentApi.getParentVisAptDetails({ id }, 'refused').catch((error) => {
    if (error instanceof RecordGone) return undefined;
    throw error;
  });
  const visit = await unlessRefused(record, undefined);
  if (!visit?.status || visit.status === wanted) return visit;
  return movedOn('预约', visitStatusNames[visit.status]);
}

/** Deletes an appointment, or notes that nobody came. Returns false if that failed; the user has then been told why. */
export const endAppointment = (id: string, send: (id: string) => Promise<unknown>) =>
  attempt('提交中...', async () => {
    await currentVisit(id, VisitListType.reservation);
    await send(id);
  });
