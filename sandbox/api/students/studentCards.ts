import dayjs from 'dayjs';
import type { Call, Endpoints } from '../endpoint';
import { studentOf } from './studentRights';

/** What stands beside a student's basics in their detail. */
export const studentCards: Endpoints = {
  'GET api/course/search/student/current'(call: Call<unknown, { studentId: string }>) {
    const { id } = studentOf(call, call.query.studentId);
    const today = dayjs().format('YYYY-MM-DD');
    return call.world.school.lessons.filter(({ studentId, localDate }) => studentId === id && localDate === today);
  },
};
