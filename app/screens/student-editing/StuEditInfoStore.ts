import { action, observable } from 'mobx';
import type { FormObject } from '../../forms/FormObject';
import { screenInFront } from '../../navigation/NavigationService';
import { emitAppEvent } from '../../services/appEvents';
import { GradeApi, type GradeOption } from '../../services/crm/gradesAndRights';
import { MyStudentApi, type StudentBasics } from '../../services/crm/MyStudentApi';
import type { StudentRecord } from '../../services/crm/StudentRecord';
import { attempt, showSuccess } from '../../ui/attempt';

/** As the student's detail shows them: the grade is a label. */
export type ShownBasics = Pick<StudentRecord, 'id' | 'name' | 'gender' | 'grade' | 'school' | 'address'>;

/** A student's basics, to be changed. */
export class StuEditInfoStore {
  form: FormObject | null = null;
  @observable.ref accessor gradeList: GradeOption[] = [];
  private isSaved = false;

  constructor(private readonly student: Partial<ShownBasics>) {
    // The client has told the user of a failure.
    GradeApi.getGradeList().then(this.setGradeList, () => {});
  }

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  @action.bound setGradeList(grades: GradeOption[]) {
    this.gradeList = grades;
  }

  /** Whether leaving loses something. A grade that nobody has chosen is none. */
  hasChanges = () => {
    if (this.isSaved || !this.form) return false;
    const { grade, ...entered } = this.form.getFieldsValue();
    const label = grade && this.gradeList.find(({ value }) => value === grade[0])?.label;
    const before: Record<string, unknown> = this.student;
    return (!!label && label !== before.grade) || Object.keys(entered).some((id) => (entered[id] ?? '') !== (before[id] ?? ''));
  };

  submit = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values) return;
    const basics = { ...values, grade: values.grade[0], id: this.student.id } as StudentBasics;
    if (!(await attempt('提交中...', () => MyStudentApi.editStuInfo(basics)))) return;
    this.isSaved = true;
    await showSuccess('提交成功');
    emitAppEvent('refreshStuInfo');
    screen.goBack();
  };
}
