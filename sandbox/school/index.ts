import { createOrganisations } from './organisations';
import { createPeople } from './people';

export type { Institution, Organisation, Position } from './organisations';
export type { Person } from './people';

/** The same school at every start. */
export const createSchool = () => ({ people: createPeople(), ...createOrganisations() });

export type School = ReturnType<typeof createSchool>;
