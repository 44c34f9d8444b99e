import type { Call } from './endpoint';

type Asking = Pick<Call, 'world'> & Partial<Pick<Call, 'tenantId'>>;

/** What the institution that is asked calls the person with this user id. */
export function nameOf(call: Asking, userId: string): string;
export function nameOf(call: Asking, userId?: string): string | undefined;
export function nameOf({ world: { school }, tenantId }: Asking, userId = '') {
  const names = school.institutions.find(({ id }) => id === tenantId)?.names;
  return names?.[userId] ?? school.people.find((person) => person.userId === userId)?.name;
}

/** Everybody, under the names that the institution has for them. */
export function peopleOf({ world: { school }, tenantId }: Asking) {
  const names = school.institutions.find(({ id }) => id === tenantId)?.names ?? {};
  return school.people.map((person) => ({ ...person, name: names[person.userId] ?? person.name }));
}

const MOST = 5;

/** Names people so that the user can find them in the list again. Of many it gives only the first name and the number. */
export function namesOf(people: { name: string }[], kind: '家长' | '学员') {
  const names = people.slice(0, MOST).map(({ name }) => name);
  return names.join('、') + (people.length > MOST ? `等${people.length}位${kind}` : '');
}
