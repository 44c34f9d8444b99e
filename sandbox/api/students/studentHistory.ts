import type { HistoryFilter } from '../../../app/services/students/MyStudentApi';
import type { OperationHistoryEntry } from '../../../app/services/students/OperationHistoryEntry';
import { isBetween } from '../../../app/services/utils/days';
import type { StudentChange } from '../../school/students/studentChanges';
import type { Call, Endpoints } from '../endpoint';
import { peopleOf } from '../names';
import { allMaintenance } from './maintainRecords';
import { studentOf } from './studentRights';

/** Empty values are sent as the text "null". */
const lineOf = ({ from, to }: NonNullable<StudentChange['values']>[number]) => `${from || 'null'}&update;${to || 'null'}`;

/** Also counts what was done for the student's family. */
const allChanges = (call: Call): StudentChange[] => [
  ...call.world.school.studentChanges,
  ...allMaintenance(call).map(({ name: action, familyName, time, ...record }) => ({
    ...record,
    action,
    description: familyName && `维护对象：${familyName}`,
    createdAt: time,
  })),
];

export const studentHistory: Endpoints = {
  'POST api/my/student/history/list'(call: Call<HistoryFilter>) {
    const { studentId, operator = '', startDate, endDate, actions = [] } = call.body;
    const names = new Map(peopleOf(call).map(({ userId, name }) => [userId, name]));
    const { id: ownId } = studentOf(call, studentId);
    return allChanges(call)
      .filter(
        (change) =>
          change.studentId === ownId &&
          names.get(change.operator)?.includes(operator) &&
          (!actions.length || actions.includes(change.action)) &&
          isBetween(change.createdAt, startDate, endDate),
      )
      .reverse()
      .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
      .map(({ id, action, description, values, createdAt, operator: userId }): OperationHistoryEntry => ({
        id,
        title: action,
        description,
        content: values?.length ? JSON.stringify(values.map(lineOf)) : undefined,
        createdAt,
        createdBy: names.get(userId)!,
      }));
  },
};
