import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import type { FormSubmission } from '../../../services/approvals/FormApi';
import { notice } from '../../../services/notice';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { says } from '../../../services/says';
import { SentOnce } from '../../../services/SentOnce';
import { type MaintainRecord, type MaintainRecordType, maintainTypes } from '../../../services/students/MaintainRecord';
import { MyStudentApi, type NewMaintainRecord } from '../../../services/students/MyStudentApi';
import { isOwnName } from '../../../services/userInfo';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { DEFAULT_SIZE } from '../../../ui/paging';

const LONGEST = 999;

const routeOf = (type?: MaintainRecordType) => maintainTypes.find(({ id }) => id === type)?.routeId;

/** A new maintenance record. Its form is filled in first, and sent with it. */
export class StuMaintainRecordAddStore {
  form: FormObject | null = null;
  @observable.ref accessor apply: FormSubmission | undefined;
  private readonly forms: RecordFormChooser;
  private readonly sending = new SentOnce({
    submit: MyStudentApi.addMaintainRecord,
    list: async ({ studentId }: NewMaintainRecord) => (await MyStudentApi.getUpholdList({ id: studentId }, 1, DEFAULT_SIZE)).data,
    isSame: (made, { type, familyName, duration }) =>
      isOwnName(made.username) && says(made, { familyName, duration, name: maintainTypes.find(({ id }) => id === type)?.name }),
  });

  constructor(private readonly studentId: string) {
    const options = { name: '学员维护记录', parentId: 'MyStudent', recordId: studentId, callBack: this.setApply };
    this.forms = new RecordFormChooser(options, [], 'LocalFormDetailScreen');
  }

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  loadOperator = async () => {
    // The client has told the user of a failure; the row stays empty.
    const user = await InfoLibApi.getUser(userInfo!.userId).catch(() => undefined);
    if (user) this.form?.setFieldsInitialValue({ operation: user.name });
  };

  @action.bound private setApply(apply?: FormSubmission) {
    this.apply = apply;
  }

  /** Each type has other forms, so the one that was filled in is dropped. */
  onTypeChange = (type: MaintainRecordType) => {
    if (type !== this.form!.getFieldValue('type')) this.setApply();
  };

  onDurationChange = (minutes: string) => {
    const fitting = Math.min(Math.max(Number(minutes), 1), LONGEST);
    if (!minutes.trim() || Number.isNaN(fitting) || fitting === Number(minutes)) return;
    this.form!.correct('duration', String(fitting));
  };

  openForm = () => {
    const routeId = routeOf(this.form!.getFieldValue('type'));
    if (!routeId) return notice.text('请先选择维护类型');
    if (!this.apply) return void this.forms.addRecordHandle({ routeId });
    const { templateId, formValue, tasks } = this.apply;
    this.forms.navigateToForm({ formId: templateId, routeId, fillData: { formValue, tasks } });
  };

  submit = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values) return;
    const { type, partakeUsers, familyName, duration } = values;
    const { studentId, apply } = this;
    const record = { type, partakeUsers, familyName, duration: Number(duration) * 60, studentId, routeId: routeOf(type), apply };
    const openFirst = (data: MaintainRecord) => {
      emitAppEvent('MaintainRecordShouldRefresh');
      screen.replaceBy('StuMaintainMeetRecordDetailScreen', { data, title: `${data.name}详情` });
    };
    if (!(await attempt('提交中...', () => this.sending.send(record, openFirst)))) return;
    await showSuccess('提交成功');
    emitAppEvent('MaintainRecordShouldRefresh');
    screen.goBack();
  };
}
