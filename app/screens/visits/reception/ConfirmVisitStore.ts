import { currentVisit } from '../../../crm/visits/currentVisit';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { type Arrival, VisitManageApi } from '../../../services/visits/VisitManageApi';
import { VisitListType, type VisitRecord } from '../../../services/visits/VisitRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { VisitFormStore } from '../forms/VisitFormStore';
import { APPOINTMENTS, VISITS } from '../lists/VisitFilters';

export interface ConfirmVisitParams {
  item: VisitRecord;
  /** Called once the parent counts as arrived. */
  callback: () => void;
}

/** A parent who has come to an appointment. */
export class ConfirmVisitStore extends VisitFormStore {
  readonly grades = new RecordStore('数据获取中...', GradeApi.getGradeList);

  constructor(private readonly params: ConfirmVisitParams) {
    super();
  }

  submit = async () => {
    if (!(await this.form.validateFields())) return;
    await sendAndClose({
      working: '提交中...',
      send: async () => VisitManageApi.confirmVisit(await this.arrival()),
      done: '提交成功',
      tell: (isTaken) => (isTaken ? this.params.callback() : [VISITS, APPOINTMENTS].forEach((tab) => emitAppEvent('VisitManage', tab))),
    });
  };

  /**
   * What was not touched stays as it is now: the inviter may have changed the appointment since the list was loaded. The front desk may not
   * always read a parent's records; then what the list knows stands.
   */
  private async arrival(): Promise<Arrival> {
    const { item } = this.params;
    const { id } = item;
    const current = (await currentVisit(id, VisitListType.reservation)) ?? { ...item, gender: item.stuGender };
    const { stuGrade, stuGender = current.gender, ...changed } = this.form.getChangedValues();
    const { stuName, stuSchool, escortType } = { ...current, ...changed };
    const grade = this.grades.data?.find(({ label, value }) => (stuGrade ? value === stuGrade[0] : label === current.stuGrade))?.label;
    return { id, gender: stuGender, name: stuName, school: stuSchool, escortType: escortType!, grade };
  }
}
