import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** A student's basics, to be changed. */
export class StuEditInfoStore implements FormPageStore {
  readonly form = new FormObject();
  readonly grades = new RecordStore('加载中...', GradeApi.getGradeList);

  constructor(private readonly id: string) {
    void this.grades.loadQuietly();
  }

  /** Saving replaces the whole record, so the current one is read first: a colleague may have changed it since. */
  private async save(shownGrade: string) {
    const { id } = this;
    const now = await MyStudentApi.getStuBasicInfo(id);
    const gradeNow = this.grades.data?.find(({ label }) => label === now.grade)?.value ?? shownGrade;
    const { grade = [gradeNow], ...changes } = this.form.getChangedValues();
    const { name, gender, school, address } = { ...now, ...changes };
    await MyStudentApi.editStuInfo({ id, name, gender, grade: grade[0], school, address });
  }

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    await sendAndClose({
      working: '提交中...',
      send: () => this.save(values.grade[0]),
      done: '提交成功',
      tell: () => emitAppEvent('refreshStuInfo'),
    });
  };
}
