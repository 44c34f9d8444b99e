import type { PersonRange, RangeField } from '../AttendanceStatisticsApi';
import { toHours } from '../figures/ranges';

/** A person's figures of one type, the second under the first. */
export const typeFigures: Record<RangeField, (person: PersonRange) => [first: string, second?: string]> = {
  aveWorkTime: ({ aveWorkTime, haveAttendance = 0 }) => [`${toHours(aveWorkTime)}小时`, `出勤${haveAttendance}天`],
  late: ({ late = 0, lateTime = 0 }) => [`${late}次`, `${lateTime}分钟`],
  leaveEarly: ({ leaveEarly = 0, leaveEarlyTime = 0 }) => [`${leaveEarly}次`, `${leaveEarlyTime}分钟`],
  lackCard: ({ lackCard = 0 }) => [`${lackCard}次`],
  absenteeism: ({ absenteeism = 0 }) => [`${absenteeism}次`],
  field: ({ field = 0 }) => [`${field}次`],
};
