import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { attempt } from '../../../ui/attempt';

/** What every way to a new order tells of the student. */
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
  @observable.ref accessor gradeList: GradeOption[] = [];

  constructor(readonly student: OrderStudent) {}

  @action.bound setGradeList(grades: GradeOption[]) {
    this.gradeList = grades;
  }

  initData = () => attempt('数据加载中...', async () => this.setGradeList(await GradeApi.getGradeList()));

  /** Grades that did not load are asked for again. */
  onConfirm = async () => {
    const screen = screenInFront();
    if (!this.gradeList.length && !(await this.initData())) return;
    const { gender, grade, ...student } = this.student;
    const found = this.gradeList.find(({ label }) => label === grade);
    if (!found) return notice.text('年级不能为空');
    screen.navigate('AddOrderScreen', { ...student, gender: gender === 1 ? '1' : '0', grade: found.value });
  };
}
