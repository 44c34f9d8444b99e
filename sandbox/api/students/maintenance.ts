import { type MaintainRecord, maintainTypes } from '../../../app/services/students/MaintainRecord';
import type { NewMaintainRecord } from '../../../app/services/students/MyStudentApi';
import { isBetween } from '../../../app/services/utils/days';
import type { Maintenance } from '../../school/students/maintenance';
import { submitForm } from '../approvals/formSubmission';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf } from '../names';
import { allMaintenance, formOf, mayAttachForm } from './maintainRecords';
import { ownStudent, studentOf } from './studentRights';

interface ListQuery {
  id: string;
  name?: string;
  startTime?: string;
  endTime?: string;
  /** A single value comes as a text, several as a list. */
  types?: string | string[];
  page: string;
  size: string;
}

const toRecord = (call: Call, record: Maintenance): MaintainRecord => ({
  id: record.id,
  name: record.name,
  familyName: record.familyName,
  partakeUsers: record.partakeUsers.map((userId) => nameOf(call, userId)),
  username: nameOf(call, record.operator),
  time: record.time,
  duration: record.duration,
  formInstId: formOf(call, record),
  canOperation: mayAttachForm(call, record),
});

/** How the staff look after the students' families. Everybody who may open a student can read it. */
export const maintenance: Endpoints = {
  'GET api/my/student/detail/uphold/list'(call: Call<unknown, ListQuery>) {
    const { id, name = '', startTime, endTime, types = [] } = call.query;
    const student = studentOf(call, id);
    const asked = [types].flat().map((type) => maintainTypes.find((one) => one.id === Number(type))?.name);
    const rows = allMaintenance(call)
      .filter(
        (record) =>
          record.studentId === student.id &&
          nameOf(call, record.operator).includes(name) &&
          (!asked.length || asked.includes(record.name)) &&
          isBetween(record.time, startTime, endTime),
      )
      .sort((a, b) => b.time.localeCompare(a.time));
    const { total, data } = pageOf(rows, call.query);
    return { total, data: data.map((record) => toRecord(call, record)) };
  },

  'GET api/my/student/uphold'(call: Call<unknown, { id: string }>) {
    const record = allMaintenance(call).find(({ id }) => id === call.query.id);
    if (!record) throw new Refused('该维护记录不存在');
    studentOf(call, record.studentId);
    return toRecord(call, record);
  },

  'POST api/my/student/uphold'(call: Call<NewMaintainRecord>) {
    const { type, partakeUsers = [], familyName, duration, studentId, apply } = call.body;
    const student = ownStudent(call, studentId);
    const name = maintainTypes.find(({ id }) => id === type)?.name;
    if (!name) throw new Refused('请选择维护类型');
    const all = call.world.school.maintenance;
    all.push({
      id: `new-maintain-${all.length + 1}`,
      studentId: student.id,
      name,
      familyName,
      partakeUsers,
      operator: call.user.userId,
      time: new Date().toISOString(),
      duration,
      formInstId: apply && submitForm(call, apply).formId,
    });
  },
};
