import dayjs from 'dayjs';
import { currentVisit } from '../../../crm/visits/currentVisit';
import { navigate } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import { type VisitListFilter, VisitManageApi } from '../../../services/visits/VisitManageApi';
import { VisitListType, type VisitRecord } from '../../../services/visits/VisitRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { skipRows } from '../../../ui/paging';
import { APPOINTMENTS, type VisitFilter, VISITS } from '../lists/VisitFilters';
import { VisitListStore } from '../lists/VisitListStore';

export class VisitManageListStore extends VisitListStore<VisitRecord> {
  protected readonly toast = '加载中...';
  fetch = skipRows(VisitManageApi.getVisitList);

  protected requestFor(filter: VisitFilter): VisitListFilter {
    const { beginDate, endDate, hasReceptionist } = filter;
    return { ...this.narrowing(filter), beginDate, endDate, ...(hasReceptionist !== undefined && { hasReceptionist: !!hasReceptionist }) };
  }

  confirmArrival = (item: VisitRecord) => navigate('ConfirmVisitScreen', { item, callback: () => this.changeReservationList(item) });

  /** The parent has come: the appointment is a visit now. */
  changeReservationList = ({ id }: VisitRecord) => {
    this.dropRow(id);
    emitAppEvent('VisitManage', VISITS);
  };

  pickReceptionist = ({ id, receptionist, receptionistId }: VisitRecord) =>
    navigate('ContactSelectorScreen', {
      limitNum: 1,
      title: '是否确定选择',
      users: receptionistId ? [{ userId: receptionistId, name: receptionist }] : [],
      callback: (users: StaffUser[] = []) => void (users.length && this.updateReceptionist(id, users[0])),
    });

  updateReceptionist = async (id: string, { userId, name }: Pick<StaffUser, 'userId' | 'name'>) => {
    // A colleague may have taken the visit away.
    if (!(await attempt('更新接待人...', () => VisitManageApi.updateReceptionist(id, userId)))) return this.renewQuietly();
    this.setPageData(this.pageData.map((row) => (row.id === id ? { ...row, receptionist: name, receptionistId: userId } : row)));
  };

  mayBeCancelled = ({ arrivedDateTime }: VisitRecord) => !!arrivedDateTime && dayjs(arrivedDateTime).isSame(dayjs(), 'day');

  askToCancel = ({ id }: VisitRecord) =>
    ModalAlert({ content: '确定撤销此到访么？', cancelStyle: { color: '#848484' }, onPress: () => void this.cancelArrival(id) });

  /** Loads both lists again, also after a refusal: a colleague may have been quicker. */
  private cancelArrival = (id: string) =>
    attempt('提交中...', async () => {
      await attempt('请求中...', async () => {
        await currentVisit(id, VisitListType.visit);
        await VisitManageApi.cancelVisit(id);
      });
      await this.renewQuietly();
      emitAppEvent('VisitManage', APPOINTMENTS);
    });
}
