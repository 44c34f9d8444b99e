import type { FunctionGroup, Post } from '../functions';
import type { Position } from '../organisations';

export const leadsStaff = ({ isAdmin, title }: Pick<Position, 'isAdmin' | 'title'>) => isAdmin || title === '总经理';

const leads = ({ isAdmin, titles }: Post) => isAdmin || titles.includes('总经理');

/** Not only of a department. */
const leadsAll = (post: Post) => leads(post) && post.titles.some((title) => /校长|行政主管|总经理|^主任/.test(title));

export const attendanceFunctions: FunctionGroup = {
  name: '考勤',
  functions: [
    { id: 'AttendanceClock', name: '考勤打卡' },
    { id: 'AttendanceDep', name: '部门考勤', isGranted: leads },
    { id: 'AttendanceOrg', name: '机构考勤', isGranted: leadsAll },
  ],
};
