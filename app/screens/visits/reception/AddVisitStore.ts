import { computed } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { openAbove, screenInFront } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { extra } from '../../../services/http/refusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { RegExp } from '../../../services/utils/RegExp';
import { VisitManageApi, type WalkIn } from '../../../services/visits/VisitManageApi';
import { OTHER_PURPOSE, typedPurpose } from '../../../services/visits/VisitRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { VisitFormStore } from '../forms/VisitFormStore';
import { VISITS } from '../lists/VisitFilters';

/** A parent who has come without an appointment. Whoever the information library does not know needs a source. */
export class AddVisitStore extends VisitFormStore {
  readonly grades = new RecordStore('数据获取中...', GradeApi.getGradeList);
  readonly sources = new RecordStore('数据获取中...', async () =>
    (await InfoLibApi.getInfoSource()).map(({ id, name }) => ({ label: name, value: id })),
  );
  /** The last number that was looked up in the library. If that fails when the visit is sent, the parent may be new, and gets a source. */
  private readonly found = new RecordStore('校验号码中...', async (phone: string, isSent = false) => {
    const isKnown = VisitManageApi.checkParentInPubLib(phone);
    return { phone, isKnown: await (isSent ? extra(isKnown, undefined) : isKnown) };
  });

  @computed get infoSourceShow() {
    return !!this.found.data && !this.found.data.isKnown;
  }

  load = () => Promise.all([this.grades.load(), this.sources.load()]);

  checkPhone = async (phone: string, isSent = false) => {
    if (!RegExp.mobilePhone.test(phone)) return;
    await this.found.load(phone, isSent);
    if (this.found.data?.phone !== phone || !this.infoSourceShow) return;
    notice.text(this.found.data.isKnown === undefined ? '请添加信息来源' : '信息库无此数据，请添加信息来源', 2);
  };

  submit = async () => {
    const screen = screenInFront();
    if (!(await this.settle())) return;
    const values = await this.form.validateFields();
    if (!values) return;
    const tell = () => void emitAppEvent('VisitManage', VISITS);
    const send = () => VisitManageApi.addVisit(this.visitOf(values));
    const once = { subject: `visit ${values.phone}`, look: () => openAbove('VisitManageScreen', { initialPage: VISITS }) };
    await sendAndClose({ screen, working: '提交中...', send, once, done: '提交成功', tell });
  };

  /** Asks again for what did not load. Whoever turns out to be unknown still has to be given a source. */
  private async settle() {
    const phone: string = this.form.getFieldValue('phone') ?? '';
    const wasShown = this.infoSourceShow;
    if (phone !== this.found.data?.phone) await this.checkPhone(phone, true);
    if (!this.infoSourceShow) return true;
    if (!this.sources.data) await this.sources.load();
    return !!this.sources.data && wasShown;
  }

  private visitOf({ stuGrade, intoFrom, ...values }: FormValues): WalkIn {
    return {
      ...(values as WalkIn),
      intoFrom: intoFrom?.[0],
      stuGrade: this.grades.data?.find(({ value }) => value === stuGrade?.[0])?.label,
      ...(values.visitingPurpose === OTHER_PURPOSE && { visitingPurposeRecord: typedPurpose(this.purpose) }),
    };
  }
}
