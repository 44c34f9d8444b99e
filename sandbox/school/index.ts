import { institutionPlans } from './institutions';
import { createCandidates } from './invitations';
import { createFamilies } from './families';
import { createLargeInstitution } from './largeInstitution';
import { found, type Organisations } from './organisations';
import { createPeople } from './people';

export type { Candidate } from './invitations';
export type { Institution, Organisation, Position } from './organisations';
export type { Person } from './people';

/** The same school at every start; for measuring, with a further institution of that many staff. */
export function createSchool(extraStaff = 0) {
  const people = createPeople();
  const school: Organisations = { institutions: [], organisations: [], positions: [] };
  const plans = extraStaff ? [...institutionPlans, createLargeInstitution(people, extraStaff)] : institutionPlans;
  for (const plan of plans) found(school, plan);
  return { people, ...school, candidates: createCandidates(), ...createFamilies() };
}

export type School = ReturnType<typeof createSchool>;
