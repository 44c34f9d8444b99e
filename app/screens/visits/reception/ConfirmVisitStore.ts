import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { type Arrival, VisitManageApi } from '../../../services/visits/VisitManageApi';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { VisitFormStore } from '../forms/VisitFormStore';
import { APPOINTMENTS, VISITS } from '../lists/VisitFilters';

export interface ConfirmVisitParams {
  item: VisitRecord;
  /** Called once the parent counts as arrived. */
  callback: () => void;
}

/** A parent who has come to an appointment. */
export class ConfirmVisitStore extends VisitFormStore {
  @observable.ref accessor gradeList: GradeOption[] = [];

  constructor(private readonly params: ConfirmVisitParams) {
    super();
  }

  load = () => attempt('数据获取中...', async () => this.setGradeList(await GradeApi.getGradeList()));

  submit = async () => {
    const screen = screenInFront();
    if (!(await this.form.validateFields())) return;
    const isTaken = await attempt('提交中...', async () => VisitManageApi.confirmVisit(await this.arrival()));
    if (isTaken) await showSuccess('提交成功');
    emitAppEvent('VisitManage', VISITS);
    // A colleague may have been quicker, or only the reply got lost.
    if (!isTaken) return void emitAppEvent('VisitManage', APPOINTMENTS);
    this.params.callback?.();
    screen.goBack();
  };

  /** What was not touched stays as it is now: the inviter may have changed the appointment since the list was loaded. */
  private async arrival(): Promise<Arrival> {
    const { id } = this.params.item;
    const current = await ParentApi.getParentVisAptDetails({ id });
    const { stuGrade, ...changed } = this.form.getChangedValues();
    const { stuGender, stuName, stuSchool, escortType } = { ...current, ...changed };
    const grade = this.gradeList.find(({ label, value }) => (stuGrade ? value === stuGrade[0] : label === current.stuGrade))?.label;
    return { id, gender: stuGender, name: stuName, school: stuSchool, escortType: escortType!, grade };
  }

  @action private setGradeList(grades: GradeOption[]) {
    this.gradeList = grades;
  }
}
