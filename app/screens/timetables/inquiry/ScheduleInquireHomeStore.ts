import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { navigate } from '../../../navigation/NavigationService';
import { GradeApi, type GradeOption } from '../../../services/students/gradesAndRights';
import { attempt } from '../../../ui/attempt';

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
export class ScheduleInquireHomeStore {
  form: FormObject | null = null;
  @observable accessor scheduleType = ScheduleType.school;
  @observable.ref accessor gradeList: GradeOption[] = [];
  /** The id of one grade, as its wheel gives it. */
  @observable.ref accessor stuGrade: string[] | undefined;
  /** Tells one form from the next. */
  @observable accessor turn = 0;

  constructor({ scheduleType = ScheduleType.school, gradeList = [] }: Partial<InquireParams>) {
    this.begin(scheduleType, gradeList);
  }

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  /** Without its grades the form of students does not begin: the present kind stays. */
  onScheduleTypeChange = async (scheduleType: ScheduleType) => {
    if (scheduleType !== ScheduleType.student) return this.begin(scheduleType);
    await attempt('加载中', async () => this.begin(scheduleType, await GradeApi.getGradeList()));
  };

  @action private begin(scheduleType: ScheduleType, gradeList: GradeOption[] = []) {
    this.scheduleType = scheduleType;
    this.gradeList = gradeList;
    this.stuGrade = undefined;
    this.turn += 1;
  }

  @action.bound onStuGradeChange(grade: string[]) {
    this.stuGrade = grade;
    this.form?.setFieldsValue({ student: undefined });
  }

  onInquireSchedule = async () => {
    const values = await this.form!.validateFields();
    if (!values) return;
    const { date, teacher, student } = values;
    if (this.scheduleType === ScheduleType.teacher)
      navigate('TeacherScheduleScreen', { teacherId: teacher.userId, title: `${teacher.name}的课表` });
    else if (this.scheduleType === ScheduleType.student)
      navigate('StuScheduleScreen', { studentId: student.id, title: `${student.name}的课表` });
    else navigate('SchoolScheduleScreen', { date });
  };
}
