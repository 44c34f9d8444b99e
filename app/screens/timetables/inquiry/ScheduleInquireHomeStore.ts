import { action, observable } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { navigate } from '../../../navigation/NavigationService';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';

export enum ScheduleType {
  teacher = 'teacher',
  student = 'student',
  school = 'school',
}

export interface InquireParams {
  scheduleType: ScheduleType;
  gradeList: GradeOption[];
}

/** Whose timetable shall be looked up. Another kind of timetable begins with an empty form. */
export class ScheduleInquireHomeStore implements FormPageStore {
  readonly form = new FormObject();
  @observable accessor scheduleType = ScheduleType.school;
  @observable.ref accessor gradeList: GradeOption[] = [];
  /** The id of one grade, as its wheel gives it. */
  @observable.ref accessor stuGrade: string[] | undefined;

  private readonly choose = newestOnly();

  constructor({ scheduleType = ScheduleType.school, gradeList = [] }: Partial<InquireParams>) {
    this.begin(scheduleType, gradeList);
  }

  /** Nothing is lost when the screen is left. */
  hasInput = () => false;

  /** The form for students needs the grades. If they do not load, or another kind is chosen meanwhile, they change nothing. */
  onScheduleTypeChange = async (scheduleType: ScheduleType) => {
    const isNewest = this.choose();
    if (scheduleType !== ScheduleType.student) return this.begin(scheduleType);
    await LazyRequest(async () => {
      const grades = await GradeApi.getGradeList();
      if (isNewest()) this.begin(scheduleType, grades);
    }, '加载中');
  };

  @action private begin(scheduleType: ScheduleType, gradeList: GradeOption[] = []) {
    this.scheduleType = scheduleType;
    this.gradeList = gradeList;
    this.stuGrade = undefined;
    this.form.resetFields();
  }

  @action.bound onStuGradeChange(grade: string[]) {
    this.stuGrade = grade;
    this.form.setFieldsValue({ student: undefined });
  }

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const { date, teacher, student } = values;
    if (this.scheduleType === ScheduleType.teacher)
      navigate('TeacherScheduleScreen', { teacherId: teacher.userId, title: `${teacher.name}的课表` });
    else if (this.scheduleType === ScheduleType.student)
      navigate('StuScheduleScreen', { studentId: student.id, title: `${student.name}的课表` });
    else navigate('SchoolScheduleScreen', { date });
  };
}
