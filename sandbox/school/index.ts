import { createApprovals } from './approvals';
import { createCloudDisk } from './cloudDisk';
import { createFamilies } from './families';
import { createFamilyChanges } from './familyChanges';
import { createFormTemplates } from './formTemplates';
import { createFriendships } from './friendships';
import { institutionPlans } from './institutions';
import { createCandidates } from './invitations';
import { createLessons } from './lessons';
import { createMaintenance } from './maintenance';
import { found, type Organisations } from './organisations';
import { createPeople } from './people';
import { createPeriodCards } from './periodCards';
import { createReports } from './reports';
import { createParentRecords } from './parentRecords';
import { createScores } from './scores';
import { createStudentChanges } from './studentChanges';
import { createStudents } from './students';

export type { Candidate } from './invitations';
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
  const { followRecords, ...parentRecords } = createParentRecords(families, students, people, formTemplates);
  const periodCards = createPeriodCards(students, parentRecords.orders);
  const { maintenance, maintainForms } = createMaintenance(students, families, people, formTemplates);
  return {
    people,
    ...tree,
    candidates: createCandidates(),
    families,
    familyChanges: createFamilyChanges(people),
    students,
    maintenance,
    studentChanges: createStudentChanges(students, families, people, parentRecords.orders),
    scores: createScores(students),
    periodCards,
    lessons: createLessons(students, periodCards),
    ...parentRecords,
    ...createFriendships(),
    formTemplates,
    cloudDisk: createCloudDisk(),
    reports: createReports(tree.organisations),
    approvals: [...createApprovals(people, formTemplates), ...followRecords, ...maintainForms],
  };
}

export type School = ReturnType<typeof createSchool>;
