import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { openAbove } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import type { FormSubmission } from '../../../services/approvals/FormApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { type MaintainRecordType, maintainTypes } from '../../../services/students/MaintainRecord';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

const LONGEST = 999;

const routeOf = (type?: MaintainRecordType) => maintainTypes.find(({ id }) => id === type)?.routeId;

/** A new maintenance record. Its form is filled in first, and sent with it. */
export class StuMaintainRecordAddStore implements FormPageStore {
  readonly form = new FormObject();
  readonly operator = new RecordStore(null, () => InfoLibApi.getUser(userInfo!.userId));
  @observable.ref accessor apply: FormSubmission | undefined;
  private readonly forms: RecordFormChooser;

  constructor(private readonly studentId: string) {
    const options = { parentId: 'MyStudent', recordId: studentId, callBack: this.setApply };
    this.forms = new RecordFormChooser(options, [], 'LocalFormDetailScreen');
  }

  @action.bound private setApply(apply?: FormSubmission) {
    this.apply = apply;
  }

  /** Each type has other forms, so the one that was filled in is dropped. */
  onTypeChange = (type: MaintainRecordType) => {
    if (type !== this.form.getFieldValue('type')) this.setApply();
  };

  onDurationChange = (minutes: string) => {
    const fitting = Math.min(Math.max(Number(minutes), 1), LONGEST);
    if (!minutes.trim() || Number.isNaN(fitting) || fitting === Number(minutes)) return;
    this.form.correct('duration', String(fitting));
  };

  openForm = () => {
    const routeId = routeOf(this.form.getFieldValue('type'));
    if (!routeId) return notice.text('请先选择维护类型');
    if (!this.apply) return void this.forms.addRecordHandle({ routeId });
    const { templateId, formValue, tasks } = this.apply;
    this.forms.navigateToForm({ formId: templateId, routeId, fillData: { formValue, tasks } });
  };

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const { type, partakeUsers, familyName, duration } = values;
    const { studentId, apply } = this;
    const record = { type, partakeUsers, familyName, duration: Number(duration) * 60, studentId, routeId: routeOf(type), apply };
    await sendAndClose({
      working: '提交中...',
      send: () => MyStudentApi.addMaintainRecord(record),
      once: { subject: `maintenance ${studentId}`, look: () => openAbove('StuMaintainRecordScreen', { stuId: studentId }) },
      done: '提交成功',
      tell: () => emitAppEvent('MaintainRecordShouldRefresh'),
    });
  };
}
