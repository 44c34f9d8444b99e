import { maintainTypes } from '../../../app/services/students/MaintainRecord';
import type { Approval } from '../approvals';
import { type FieldTexts, fillIn } from '../approvals/filledForms';
import { type FormTemplate, recordForms } from '../approvals/formTemplates';
import type { Family } from '../parents/families';
import { countFor, dayAt } from '../parents/history';
import type { Person } from '../people';
import { amountOf } from './studentRecords';
import type { Student } from './students';

/** One act of looking after a student's family. */
export interface Maintenance {
  id: string;
  studentId: string;
  /** The name of its type. */
  name: string;
  familyName: string;
  /** User ids. */
  partakeUsers: string[];
  operator: string;
  time: string;
  /** In seconds. */
  duration: number;
  /** The form that was handed in with it. */
  formInstId?: string;
}

const MINUTES = [30, 90, 45, 60, 20];

const texts: FieldTexts = {
  way: ['面谈', '电话', '微信'],
  content: [
    '孩子最近作业完成得很认真，计算还要再细心一些，家长会在家陪着检查。',
    '家长希望多练应用题，已和任课老师商量，从下周起每次课多留两道。',
    '月考进步了十二名，家长很满意，约好期末前再见一次面。',
  ],
};

/** The newest first. */
function recordsOf(student: Student, family: Family) {
  const { name: familyName, owner } = family;
  const staff = [...new Set([...student.teachers, owner!])];
  return Array.from({ length: amountOf(countFor(family)) }, (_, place): Maintenance => ({
    id: `maintain-${student.id}-${place + 1}`,
    studentId: student.id,
    name: maintainTypes[place % maintainTypes.length].name,
    familyName,
    partakeUsers: staff.slice(0, place % (staff.length + 1)),
    operator: staff[place % staff.length],
    time: dayAt(-1 - place * 4, 17),
    duration: MINUTES[place % MINUTES.length] * 60,
  }));
}

/** What was done for the students whose parents somebody looks after. Every second regular talk has its form. */
export function createMaintenance(students: Student[], families: Family[], people: Person[], templates: FormTemplate[]) {
  const known = new Map(families.filter(({ owner }) => owner).map((family) => [family.id, family]));
  const maintenance = students
    .filter(({ familyId }) => known.has(familyId))
    .flatMap((student) => recordsOf(student, known.get(student.familyId)!));
  const [{ name: talk, routeId }] = maintainTypes;
  const template = templates.find(({ id }) => id === recordForms[routeId][0])!;
  const maintainForms = maintenance
    .filter(({ name }) => name === talk)
    .filter((_, index) => index % 2 === 0)
    .map((record, variant): Approval => {
      record.formInstId = `form-${record.id}`;
      return fillIn(template, people, texts, {
        formId: record.formInstId,
        userId: record.operator,
        variant,
        createdAt: record.time,
        link: { funcSecondId: 'MyStudent', funcSubId: routeId, recordId: record.studentId },
      });
    });
  return { maintenance, maintainForms };
}
