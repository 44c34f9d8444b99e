import { createApprovals } from './approvals';
import { createFormTemplates } from './approvals/formTemplates';
import { createStudentCalls } from './calls/phoneCalls';
import { createCloudDisk } from './cloud-disk';
import { createFriendships } from './contacts/friendships';
import { createCandidates } from './contacts/invitations';
import { institutionPlans } from './institutions';
import { createSessions } from './lessons';
import { addLectureFiles, lectureForms } from './lessons/lectures';
import { addTrials } from './lessons/trials';
import { createBook } from './orders';
import { giveOrder } from './orders/refundForms';
import { found, type Organisations } from './organisations';
import { createFamilies } from './parents/families';
import { createFamilyChanges } from './parents/familyChanges';
import { createParentRecords } from './parents/parentRecords';
import { createPeople } from './people';
import { createPersonnel } from './personnel';
import { createPersonnelForms } from './personnel/forms';
import { createMaintenance } from './students/maintenance';
import { createScores } from './students/scores';
import { createStudentChanges } from './students/studentChanges';
import { createStudents } from './students/students';
import { createGrowth } from './tasks';
import { createTimetable } from './timetables';
import { createReports } from './workbench/reports';

export type { Candidate } from './contacts/invitations';
export type { Institution, Organisation, Position } from './organisations';
export type { Person } from './people';

/** The same school at every start. */
export function createSchool() {
  const tree: Organisations = { institutions: [], organisations: [], positions: [] };
  for (const plan of institutionPlans) found(tree, plan);
  const people = createPeople();
  const formTemplates = createFormTemplates();
  const families = createFamilies();
  const students = createStudents(families);
  const { followRecords, phoneCalls, ...parentRecords } = createParentRecords(families, students, people, formTemplates);
  const { orderForms, ...book } = createBook(families, students, people, formTemplates);
  // Tells who teaches the students, which all records below ask for.
  const timetable = createTimetable({ people, students, periodCards: book.periodCards });
  addTrials(timetable, students);
  const approvals = createApprovals(people, formTemplates);
  giveOrder(approvals, book.orders, students, people);
  const { maintenance, maintainForms } = createMaintenance(students, families, people, formTemplates);
  const cloudDisk = createCloudDisk();
  addLectureFiles(cloudDisk);
  return {
    people,
    ...tree,
    candidates: createCandidates(people),
    personnel: createPersonnel(people),
    families,
    familyChanges: createFamilyChanges(people),
    students,
    maintenance,
    studentChanges: createStudentChanges(students, families, people, book.orders),
    scores: createScores(students),
    ...book,
    timetable,
    sessions: createSessions(timetable, book.periodCards),
    ...parentRecords,
    phoneCalls: [...phoneCalls, ...createStudentCalls(families, students)],
    ...createFriendships(),
    formTemplates,
    cloudDisk,
    growth: createGrowth(cloudDisk),
    reports: createReports(tree.organisations),
    approvals: [
      ...approvals,
      ...followRecords,
      ...maintainForms,
      ...orderForms,
      ...createPersonnelForms(people, formTemplates),
      ...lectureForms(formTemplates, people, cloudDisk),
    ],
  };
}

export type School = ReturnType<typeof createSchool>;
