import type { FunctionGroup, Post } from '../functions';

/** People who run a campus also plan for others. */
export const runsCampus = ({ titles }: Post) => titles.some((title) => /教学主管|校长|(?<!班)主任|教务/.test(title));

const teaches = ({ titles }: Post) => titles.some((title) => /老师|班主任/.test(title));

/** Whether somebody may put lessons into the timetable. */
export const plansLessons = (post: Post) => runsCampus(post) || teaches(post);

export const timetablesFunctions: FunctionGroup = {
  name: '课表',
  functions: [
    { id: 'ConfigPreTimetable', name: '预排设置', isGranted: runsCampus },
    { id: 'ConfigMyPreTimetable', name: '我的预排', isGranted: plansLessons },
    { id: 'ClassScheduling', name: '排课', isGranted: plansLessons },
    { id: 'TimetableQuery', name: '课表查询' },
  ],
};
