import dayjs, { type Dayjs } from 'dayjs';
import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { getOwnName } from '../../../services/session/ownName';
import type { ConsultPlanApply } from '../../../services/visits/MyVisitApi';
import { OTHER_PURPOSE, typedPurpose } from '../../../services/visits/VisitRecord';
import type { Once } from '../../../ui/loading/once';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { VisitFormStore } from './VisitFormStore';

interface PlanKind {
  routeId?: string;
  parentId?: string;
}

function tell() {
  emitAppEvent('MyVisitScreenRefresh');
  emitAppEvent('ParentVisitNoti');
}

/** An appointment that is made or changed, and its consultation plan. */
export abstract class ApntFormStore extends VisitFormStore {
  readonly inviter = new RecordStore('', getOwnName);
  /** The filled-in plan. */
  @observable.ref accessor applyData: ConsultPlanApply | undefined;
  protected abstract readonly toast: string;
  private readonly planForms: RecordFormChooser;

  constructor(planKind: PlanKind) {
    super();
    const firstValues = () => ({ fillData: { formValue: this.applyData?.formValue ?? [], tasks: this.applyData?.tasks ?? [] } });
    this.planForms = new RecordFormChooser({ ...planKind, firstValues, callBack: this.setApplyData }, [], 'LocalFormDetailScreen');
  }

  protected abstract send(values: FormValues): Promise<unknown>;

  /** For what must not be made twice. */
  protected once?(values: FormValues): Once;

  latest = (): Dayjs | undefined => undefined;

  /** An appointment must be at least some minutes from now. */
  earliest = () => {
    const soon = dayjs().add(5, 'minute');
    const latest = this.latest();
    return latest?.isBefore(soon) ? latest : soon;
  };

  hasInput = () => this.form.hasChanges() || !!this.applyData;

  onFillConsultPlan = () => {
    const recordId: string | undefined = this.form.getFieldValue('parentInfo')?.id;
    if (!recordId) return notice.text('请先选择家长');
    if (this.applyData) this.planForms.navigateToForm({ formId: this.applyData.templateId, recordId });
    else void this.planForms.addRecordHandle({ recordId });
  };

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    await sendAndClose({ working: this.toast, send: () => this.send(values), once: this.once?.(values), tell });
  };

  /** What was typed about a purpose that was picked here. */
  protected purposeOf({ visitingPurpose }: FormValues) {
    return { visitingPurpose, ...(visitingPurpose === OTHER_PURPOSE && { visitingPurposeRecord: typedPurpose(this.purpose) }) };
  }

  @action.bound private setApplyData(plan: ConsultPlanApply) {
    this.applyData = plan;
  }
}
