import { endAppointment } from '../../../crm/visits/currentVisit';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { navigate } from '../../../navigation/NavigationService';
import { type ConsultPlanApply, MyVisitApi, type MyVisitListFilter } from '../../../services/visits/MyVisitApi';
import type { MyVisitRecord } from '../../../services/visits/VisitRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { skipRows } from '../../../ui/paging';
import { MY_PLAN } from '../forms/plans';
import type { VisitFilter } from '../lists/VisitFilters';
import { VisitListStore } from '../lists/VisitListStore';

export class MyVisitListStore extends VisitListStore<MyVisitRecord> {
  fetch = skipRows(MyVisitApi.getMyVisitList);
  /** The appointment whose plan is being filled in. */
  private planned = '';
  /** Plans that were filled in and not taken, by appointment. */
  private readonly unsent = new Map<string, ConsultPlanApply>();
  private readonly planForms = new RecordFormChooser(
    { ...MY_PLAN, callBack: (plan) => void this.addConsultPlan(plan) },
    [],
    'LocalFormDetailScreen',
  );

  /** Brings all lists up to date. The store of the tabs gives it. */
  renewAll!: () => void;

  protected requestFor(filter: VisitFilter): MyVisitListFilter {
    return { ...this.narrowing(filter), startDateTime: filter.beginDate, endDateTime: filter.endDate };
  }

  /** A new filter ends the search. */
  restart = () => {
    this.onCancel();
    return this.reload();
  };

  change = (data: MyVisitRecord) => navigate('UpdateVisitApntScreen', { data, parentId: data.pubFamilyId });

  askAboutAbsence = ({ id }: MyVisitRecord) => this.ask('确定此客户爽约么？', id, MyVisitApi.failMyVisit);

  askToDelete = ({ id }: MyVisitRecord) => this.ask('确定删除此预约到访么？', id, MyVisitApi.deleteVisit);

  private ask = (content: string, id: string, send: (id: string) => Promise<unknown>) =>
    ModalAlert({
      content,
      cancelStyle: { color: '#848484' },
      // Also after a refusal: a colleague may have been quicker.
      onPress: () => void endAppointment(id, send).then(this.renewAll),
    });

  onFillConsultPlan = ({ id, pubFamilyId }: MyVisitRecord) => {
    if (!pubFamilyId) return;
    this.planned = id;
    const fillData = this.unsent.get(id);
    if (fillData) this.planForms.navigateToForm({ formId: fillData.templateId, recordId: pubFamilyId, fillData });
    else void this.planForms.addRecordHandle({ recordId: pubFamilyId });
  };

  /** After a failure, too, the list tells whether it was taken. */
  private async addConsultPlan(plan: ConsultPlanApply) {
    const { planned, unsent } = this;
    unsent.set(planned, plan);
    if (await attempt('', () => MyVisitApi.updateVisitConsultPlan(planned, plan, MY_PLAN.routeId))) unsent.delete(planned);
    void this.renew();
  }
}
