import type { Call } from './endpoint';

/** The name of the person with this user id. */
export function nameOf(call: Pick<Call, 'world'>, userId: string): string;
export function nameOf(call: Pick<Call, 'world'>, userId?: string): string | undefined;
export function nameOf({ world }: Pick<Call, 'world'>, userId?: string) {
  return world.school.people.find((person) => person.userId === userId)?.name;
}

const MOST = 5;

/** Names people so that the user can find them in the list again. Of many it gives only the first name and the number. */
export function namesOf(people: { name: string }[], kind: '家长' | '学员') {
  const names = people.slice(0, MOST).map(({ name }) => name);
  return names.join('、') + (people.length > MOST ? `等${people.length}位${kind}` : '');
}
