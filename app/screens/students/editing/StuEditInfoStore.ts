import { GradeOptions } from '../../../crm/students/GradeOptions';
import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';

/** As the student's detail shows them: the grade is a label. */
export type ShownBasics = Pick<StudentRecord, 'id' | 'name' | 'gender' | 'grade' | 'school' | 'address'>;

/** A student's basics, to be changed. */
export class StuEditInfoStore {
  form: FormObject | null = null;
  readonly grades = new GradeOptions();
  private isSaved = false;

  constructor(private readonly student: Partial<ShownBasics>) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  /** The fields that differ from the detail. A grade that was not chosen is left out. */
  private changes() {
    const { grade, ...entered } = this.form!.getFieldsValue();
    const label = grade && this.grades.list.find(({ value }) => value === grade[0])?.label;
    const before: Record<string, unknown> = this.student;
    const all = Object.entries({ ...entered, ...(label && { grade: label }) });
    return Object.fromEntries(all.filter(([id, value]) => (value ?? '') !== (before[id] ?? ''))) as Partial<ShownBasics>;
  }

  /** Whether leaving loses something. */
  hasChanges = () => !this.isSaved && !!this.form && Object.keys(this.changes()).length > 0;

  /** Saving replaces the whole record, so the current one is read first: a colleague may have changed it since. */
  private async save(chosenGrade: string) {
    const [id, changes] = [this.student.id!, this.changes()];
    const { name, gender, grade, school, address } = { ...(await MyStudentApi.getStuBasicInfo(id)), ...changes };
    const gradeId = this.grades.list.find(({ label }) => label === grade)?.value ?? chosenGrade;
    await MyStudentApi.editStuInfo({ id, name, gender, grade: gradeId, school, address });
  }

  submit = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values || !(await attempt('提交中...', () => this.save(values.grade[0])))) return;
    this.isSaved = true;
    await showSuccess('提交成功');
    emitAppEvent('refreshStuInfo');
    screen.goBack();
  };
}
