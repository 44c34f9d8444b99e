import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import type { Option } from '../../../services/contacts/AddressBookApi';
import { newestOnly } from '../../../services/newestOnly';
import { notice } from '../../../services/notice';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { RegExp } from '../../../services/utils/RegExp';
import { VisitManageApi, type WalkIn } from '../../../services/visits/VisitManageApi';
import { OTHER_PURPOSE, typedPurpose } from '../../../services/visits/VisitRecord';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { VisitFormStore } from '../forms/VisitFormStore';
import { VISITS } from '../lists/VisitFilters';

/** A parent who has come without an appointment. Whoever the information library does not know needs a source. */
export class AddVisitStore extends VisitFormStore {
  @observable.ref accessor gradeList: GradeOption[] = [];
  /** Missing until it is loaded. */
  @observable.ref accessor infoSource: Option[] | undefined;
  @observable accessor infoSourceShow = false;
  /** The last number that the platform has looked up. */
  private checkedPhone = '';
  private readonly begin = newestOnly();

  load = () =>
    attempt('数据获取中...', async () => this.setLists(...(await Promise.all([GradeApi.getGradeList(), InfoLibApi.getInfoSource()]))));

  /** False when it could not be looked up. */
  checkPhone = async (phone: string) => {
    const isNewest = this.begin();
    if (!RegExp.mobilePhone.test(phone)) return true;
    let isKnown = true;
    const isAnswered = await attempt('校验号码中...', async () => {
      isKnown = await VisitManageApi.checkParentInPubLib(phone);
    });
    if (!isAnswered || !isNewest()) return isAnswered;
    this.checkedPhone = phone;
    this.setInfoSourceShow(!isKnown);
    if (!isKnown) notice.text('信息库无此数据，请添加信息来源', 2);
    return true;
  };

  submit = async () => {
    const screen = screenInFront();
    if (!(await this.settle())) return;
    const values = await this.form.validateFields();
    if (!values) return;
    const isTaken = await attempt('提交中...', () => VisitManageApi.addVisit(this.visitOf(values)));
    if (isTaken) await showSuccess('提交成功');
    // After a failure, too: only the reply may have got lost.
    emitAppEvent('VisitManage', VISITS);
    if (isTaken) screen.goBack();
  };

  /** Asks again for what did not load. Whoever turns out to be unknown still has to be given a source. */
  private async settle() {
    const phone: string = this.form.getFieldValue('phone') ?? '';
    const wasShown = this.infoSourceShow;
    const isUnchecked = RegExp.mobilePhone.test(phone) && phone !== this.checkedPhone;
    if (isUnchecked && !(await this.checkPhone(phone))) return false;
    if (!this.infoSourceShow) return true;
    return (!!this.infoSource || (await this.load())) && wasShown;
  }

  private visitOf({ stuGrade, intoFrom, ...values }: FormValues): WalkIn {
    return {
      ...(values as WalkIn),
      intoFrom: intoFrom?.[0],
      stuGrade: this.gradeList.find(({ value }) => value === stuGrade?.[0])?.label,
      ...(values.visitingPurpose === OTHER_PURPOSE && { visitingPurposeRecord: typedPurpose(this.purpose) }),
    };
  }

  @action private setLists(grades: GradeOption[], sources: { id: string; name: string }[] = []) {
    this.gradeList = grades;
    this.infoSource = sources.map(({ id, name }) => ({ label: name, value: id }));
  }

  @action private setInfoSourceShow(isShown: boolean) {
    this.infoSourceShow = isShown;
  }
}
