import type { PeriodCardDetail, PeriodSnapShot } from '../../../../services/orders/PeriodCardRecord';
import { OrderPermissionApi } from '../../../../services/students/gradesAndRights';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { PeriodCardApi } from '../../api/PeriodCardApi';
import { fetchDutyNames } from '../../shared/dutyNames';

interface LoadedCard {
  periodCardDetail: PeriodCardDetail;
  snapShot: PeriodSnapShot;
  /** The user may create orders. */
  isPermissions: boolean;
  dutyPersons?: string[];
}

async function fetchCard(id: string): Promise<LoadedCard> {
  const [periodCardDetail, snapShot, mayOrder] = await Promise.all([
    PeriodCardApi.getPeriodCardDetail(id),
    PeriodCardApi.getPeriodSnapShot(id),
    OrderPermissionApi.myOrderPermissionsAuth(),
  ]);
  const dutyPersons = await fetchDutyNames(periodCardDetail.studentId);
  return { periodCardDetail, snapShot, isPermissions: !!mayOrder, dutyPersons };
}

/** One card, with its student and the rules of its lessons. */
export class PeriodCardDetailStore extends RecordStore<LoadedCard> {
  constructor(id: string) {
    super('获取课时卡详细信息...', () => fetchCard(id));
  }
}
