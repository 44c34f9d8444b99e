import type { StudentStatistics } from '../../../app/services/students/MyStudentApi';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { grades } from '../../school/grades';
import type { Call, Endpoints } from '../endpoint';
import { hasDuty, studentsOf } from './studentRights';

export const studentStatistics: Endpoints = {
  'GET api/my/student/count'(call: Call<unknown, { type: string }>): StudentStatistics {
    const signedStatus = Number(call.query.type);
    const own = [...studentsOf(call).values()].filter((student) => student.signedStatus === signedStatus && hasDuty(call, student));
    const known = grades.map(({ id, value }) => ({ name: value, count: own.filter((student) => student.grade === id).length }));
    const rest = own.filter(({ grade: id }) => !grades.some((one) => one.id === id)).length;
    const grade = rest ? [...known, { name: '未填年级', count: rest }] : known;
    if (signedStatus !== StuSignedType.contract) return { grade };

    const ids = new Set(own.map(({ id }) => id));
    const taken = new Map<string, Set<string>>();
    for (const { studentId, plan } of call.world.school.periodCards)
      if (ids.has(studentId)) taken.set(plan.subject, (taken.get(plan.subject) ?? new Set()).add(studentId));
    const data = [...taken].map(([name, students]) => ({ name, count: students.size }));
    const total = data.reduce((sum, { count }) => sum + count, 0);
    return { grade, subject: { data, total, avg: own.length ? Number((total / own.length).toFixed(2)) : 0 } };
  },
};
