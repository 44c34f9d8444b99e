import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { namesOf } from '../api/names';
import type { School } from '../school';
import { campusOf, heardIn } from '../school/membership';
import type { Student } from '../school/students/students';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';

interface News {
  functionName: '学员库' | '我的学员';
  functionId: FunctionIds;
  title: string;
  says: (from: string, count: number) => string;
  /** Opens the student, so each has a notice of their own. */
  isOfOne?: boolean;
}

const ofOne = (functionId: FunctionIds, title: string, text: string): News => ({
  functionName: '我的学员',
  functionId,
  title,
  says: () => text,
  isOfOne: true,
});

const news = {
  录入: {
    functionName: '学员库',
    functionId: FunctionIds.STUDENT_INFORMATION_ENTRY,
    title: '新的学员信息',
    says: (from, count) => `${from}录入了${count}名学员，请及时分配`,
  },
  遗忘: {
    functionName: '学员库',
    functionId: FunctionIds.STUDENT_INFORMATION_FORGOTTEN,
    title: '学员信息被遗忘',
    says: (_from, count) => `${count}名学员长期没有负责人，请及时分配`,
  },
  分配: {
    functionName: '我的学员',
    functionId: FunctionIds.STUDENT_INFORMATION_ASSIGNED,
    title: '学员信息分配',
    says: (from, count) => `${from}分配给您${count}名学员`,
  },
  签约: ofOne(FunctionIds.STUDENT_SIGN_ORDER, '学员签约', '您的学员已签订订单'),
  续费: ofOne(FunctionIds.STUDENT_RENEW_ORDER, '学员续费', '您的学员已续签订单'),
  增加课时卡: ofOne(FunctionIds.CLASS_CARDS_ADDED, '课时卡增加', '您的学员有新的课时卡'),
  课时卡退费: ofOne(FunctionIds.CLASS_CARDS_REFUNDED, '课时卡退费', '您的学员有课时卡已退费'),
} satisfies Record<string, News>;

export type StudentEvent = keyof typeof news;

export function noticeOfStudents(event: StudentEvent, to: string, from: string, students: Student[]): WorkNotice {
  const { says, isOfOne, ...rest }: News = news[event];
  return {
    ...rest,
    to,
    orgId: students[0].orgId,
    workType: MessageWorkType.CHECK_DETAIL,
    category: MessageCategoryType.TEACHING_MANAGEMENT,
    icon: 'students',
    alert: [says(from, students.length), `学员：${namesOf(students, '学员')}`],
    functionParam: isOfOne ? { stuId: students[0].id } : {},
  };
}

/** Tells `to`, a user id, what has happened to students; `from` is the name of the person who did it. */
export function tellOfStudents(world: World, event: StudentEvent, to: string, from: string, students: Student[]) {
  const { isOfOne }: News = news[event];
  const told = isOfOne ? students.map((student) => [student]) : [students];
  for (const group of told) {
    if (!group.length) continue;
    const orgId = heardIn(world.school, to, group[0].orgId);
    workNotices(world).tell({ ...noticeOfStudents(event, to, from, group), orgId });
  }
}

/** The people who decide which colleague is responsible for a student of this campus. */
export const allocatorsOf = (school: School, orgId: string) =>
  school.positions
    .filter((position) => position.title === '教学主管' && campusOf(school, position.orgId).id === orgId)
    .map(({ userId }) => userId);

/** Nobody looks after a new student yet. */
export function tellOfNewStudent(world: World, from: string, student: Student) {
  for (const to of allocatorsOf(world.school, student.orgId)) tellOfStudents(world, '录入', to, from, [student]);
}
