import dayjs from 'dayjs';
import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { CourseStatus } from '../../app/services/timetables/CourseStatus';
import type { School } from '../school';
import { heardIn } from '../school/membership';
import type { Person } from '../school/people';
import { type Lesson, lessonStates } from '../school/timetables/lessons';
import { timeOf } from '../school/timetables/planning';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

const news = {
  today: { functionId: FunctionIds.CLASS_TODAY, title: '今日课程提醒', text: '今天有课，请提前做好准备' },
  added: { functionId: FunctionIds.TODAY_COURSE_INCREASE, title: '今日课程新增', text: '今天新增了一节课' },
  deleted: { functionId: FunctionIds.COURSE_IS_DELETED, title: '课程已删除', text: '该课程已被删除' },
  batchDeleted: { functionId: FunctionIds.BATCH_COURSES_ARE_DELETED, title: '课程批量删除', text: '该班组的多节课程已被删除' },
  settled: { functionId: FunctionIds.ELIMINATE_CLASS_ABNORMAL, title: '异常课程已处理', text: '异常课程已填写说明' },
};

type LessonNews = keyof typeof news;

function noticeOf(school: School, kind: LessonNews, lesson: Lesson, unable: string[] = []): WorkNotice[] {
  const { functionId, title, text } = news[kind];
  const { name, orgId } = school.timetable.groups.find(({ id }) => id === lesson.groupId)!;
  const { startTime, endTime } = timeOf(lesson);
  if (!lesson.teacherId) return [];
  return [
    {
      to: lesson.teacherId,
      orgId: heardIn(school, lesson.teacherId, orgId),
      workType: MessageWorkType.CHECK_DETAIL,
      category: MessageCategoryType.TEACHING_MANAGEMENT,
      functionName: '日课程',
      icon: 'students',
      title,
      alert: [
        text,
        `班组：${name}`,
        `时间：${dayjs(lesson.day).format('YYYY/MM/DD')} ${startTime}-${endTime}`,
        ...(unable.length ? [`课时不足未消课：${unable.join('、')}`] : []),
      ],
      functionId,
      functionParam: { date: lesson.day },
    },
  ];
}

/** Teachers hear what others have done with their lessons, and always which children could not pay for one. */
export function tellOfLesson({ world, user }: { world: World; user?: Person }, kind: LessonNews, lesson: Lesson, unable: string[] = []) {
  if (lesson.teacherId === user?.userId && !unable.length) return;
  for (const notice of noticeOf(world.school, kind, lesson, unable)) workNotices(world).tell(notice);
}

/** Every teacher has heard of the first lesson of today, and of one that was explained. */
export function noticesOfLessons(school: School): DatedNotice[] {
  const statusOf = lessonStates();
  const today = dayjs().format('YYYY-MM-DD');
  const told = new Map<string, DatedNotice>();
  const tell = (kind: LessonNews, lesson: Lesson, at: dayjs.Dayjs) => {
    const id = `${kind}-${lesson.teacherId}`;
    if (told.has(id)) return;
    for (const notice of noticeOf(school, kind, lesson)) told.set(id, { id, at: Math.min(at.valueOf(), Date.now()), notice });
  };
  for (const lesson of school.timetable.lessons) {
    const status = statusOf(lesson);
    if (lesson.day === today) tell('today', lesson, dayjs(`${today} 07:00`));
    if (status === CourseStatus.AbnormalEndedClass) tell('settled', lesson, dayjs(lesson.day).add(34, 'hour'));
  }
  return [...told.values()];
}
