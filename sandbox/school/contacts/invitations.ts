import { rootOf } from '../organisations';
import { type Person, userIdOf } from '../people';

/** A person whom an institution has on its list without having them as staff yet. */
export interface Candidate {
  id: string;
  tenantId: string;
  /** The campus that they shall join, and their departments in it. */
  orgId: string;
  depIds: string[];
  /** What they will work as. */
  titles: string[];
  name: string;
  /** The person with this number finds the invitation, even if they register later. */
  phone: string;
  sn?: string;
  email?: string;
  /** The file of the years that they have worked here before. */
  fileId?: string;
  inviter: string;
  state: 'listed' | 'invited' | 'agreed' | 'refused';
  /** Taken back, which the invited person learns when they answer. */
  withdrawn?: boolean;
}

type Row = [department: string, person: number, title: string, inviter: number, state: Candidate['state'], withdrawn?: boolean];

const rows: Row[] = [
  ['t2-o-2', 1, '艺术顾问', 25, 'invited'],
  ['t3-o-2', 1, '英语老师', 31, 'invited', true],
  ['t3-o-1', 2, '教务', 31, 'invited'],
  ['t2-o-3', 3, '美术老师', 25, 'refused'],
  ['t3-o-2', 3, '英语老师', 31, 'invited'],
  ['t1-o-2-1', 33, '英语老师', 1, 'listed'],
  ['t1-o-2-1', 34, '英语老师', 1, 'listed'],
  ['t1-o-3-1', 29, '美术老师', 16, 'invited'],
  ['t1-o-3-1', 26, '音乐老师', 16, 'refused'],
];

export const createCandidates = (people: Person[]) =>
  rows.map(([department, person, title, inviter, state, withdrawn], index): Candidate => ({
    id: `c${index + 1}`,
    tenantId: department.split('-')[0],
    // The departments of the first institution belong to its campuses.
    orgId: department.startsWith('t1') ? department.split('-').slice(0, 3).join('-') : rootOf(department.split('-')[0]),
    depIds: [department],
    titles: [title],
    name: people[person - 1].name,
    phone: people[person - 1].phone,
    inviter: userIdOf(inviter),
    state,
    withdrawn,
  }));
