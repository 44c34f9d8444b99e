import { screenInFront } from '../../../navigation/NavigationService';
import { extra } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';

/** The route parameters: all screens that begin a new order pass them. */
export interface OrderStudent {
  id: string;
  name: string;
  gender: 0 | 1;
  /** The grade's label. */
  grade?: string;
  parentName?: string;
  parentContact?: string;
}

/** What is bought depends on the grade, which products know by its id. */
export class CompleteInfoStore {
  private gradeList: GradeOption[] = [];

  constructor(readonly student: OrderStudent) {}

  private loadGrades = async () => {
    this.gradeList = await GradeApi.getGradeList();
  };

  initData = () => LazyRequest(this.loadGrades, '数据加载中...');

  /** The grade may have been corrected since the student's list was loaded. */
  onConfirm = async () => {
    const screen = screenInFront();
    const { gender, grade: _, ...student } = this.student;
    let grade: string | undefined;
    const isRead = await attempt('数据加载中...', async () => {
      if (!this.gradeList.length) await this.loadGrades();
      ({ grade } = await extra(MyStudentApi.getStuBasicInfo(student.id), this.student));
    });
    if (!isRead) return;
    const found = this.gradeList.find(({ label }) => label === grade);
    if (!found) return notice.text('年级不能为空');
    screen.navigate('AddOrderScreen', { ...student, grade: found.value });
  };
}
