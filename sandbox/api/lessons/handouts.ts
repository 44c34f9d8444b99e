import type { HandoutLink, HandoutRecord, HandoutReplacement } from '../../../app/screens/lessons/handouts/api';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { sessionOf } from '../../school/lessons/sessions';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { ownLesson, ownLessons, requireText } from './access';
import { lectureFileOf } from './library';

let linked = 0;

const newLink = () => ({ id: `handout-new-${++linked}`, createdAt: new Date().toISOString() });

function requireHeld(lesson: Lesson) {
  if (lessonStates()(lesson) === CourseStatus.LeaveClass) throw new Refused('课程已请假，不能关联讲义');
}

/** The files that lessons are taught with. */
export const handouts: Endpoints = {
  'POST api/course/handout'(call: Call<HandoutLink>) {
    const lesson = ownLesson(call, call.body.scheduleId);
    requireHeld(lesson);
    const links = sessionOf(call.world.school.sessions, lesson).handouts;
    if (links.length) throw new Refused('该课程已关联讲义，请返回刷新');
    const { id: fileId, name } = lectureFileOf(call, call.body.handoutId);
    links.push({ ...newLink(), fileId, name });
  },

  /** Only the handout that the user saw is replaced. */
  'PUT api/course/handout'(call: Call<HandoutReplacement>) {
    const { id, handoutId, replaceType, replaceStatus } = call.body;
    const { sessions } = call.world.school;
    const lesson = ownLessons(call).find((one) => sessionOf(sessions, one).handouts.at(-1)?.id === id);
    if (!lesson) throw new Refused('该讲义已被更换，请返回刷新');
    requireHeld(lesson);
    if (replaceType !== 1 && replaceType !== 2) throw new Refused('请选择更换原因');
    const reason = requireText(replaceStatus, '请输入更换原因');
    const { id: fileId, name } = lectureFileOf(call, handoutId);
    sessionOf(sessions, lesson).handouts.push({ ...newLink(), fileId, name, replaceType, reason });
  },

  'GET api/course/handout'(call: Call<unknown, { scheduleId: string; name?: string } & Place>) {
    const { scheduleId, name = '' } = call.query;
    const links = sessionOf(call.world.school.sessions, ownLesson(call, scheduleId)).handouts;
    const rows = links.map((link, index) => ({ ...link, first: index ? 0 : 1 })).filter((link) => link.name.includes(name));
    const { total, data } = pageOf(rows.reverse(), call.query);
    return {
      total,
      data: data.map(({ first, name: file, createdAt, replaceType, reason, fileId }): HandoutRecord => ({
        ...{ first, name: file, createdAt, replaceType, replaceReason: reason, handoutId: fileId },
      })),
    };
  },
};
