import type { Organisation, Person, Position, School } from '.';

/** The chain from an organisation up to its institution's root. */
export function withParents({ organisations }: School, orgId: string) {
  const chain: Organisation[] = [];
  for (let id: string | undefined = orgId; id; id = chain.at(-1)!.parentId) chain.push(organisations.find((org) => org.id === id)!);
  return chain;
}

/** The id of a department that belongs to no campus. */
export const campusOf = (school: School, orgId: string) => withParents(school, orgId).find(({ isCampus }) => isCampus)!;

/**
 * The campuses that a person works for. Somebody who belongs to no campus works for the institution as a whole, and for each of its
 * campuses.
 */
export function organisationsOf(school: School, userId: string) {
  const own = new Set(school.positions.filter((position) => position.userId === userId).map(({ orgId }) => campusOf(school, orgId)));
  const led = new Set([...own].filter(({ parentId }) => !parentId).map(({ tenantId }) => tenantId));
  return school.organisations.filter((org) => own.has(org) || (org.isCampus && led.has(org.tenantId)));
}

/** Id of the organisation in which somebody hears of a campus: the campus itself, or where they work in the same institution. */
export function heardIn(school: School, userId: string, orgId: string) {
  const own = organisationsOf(school, userId);
  const { tenantId } = school.organisations.find(({ id }) => id === orgId)!;
  return own.some(({ id }) => id === orgId) ? orgId : (own.find((org) => org.tenantId === tenantId)?.id ?? orgId);
}

/** Ids of an organisation and of everything below it. */
export function withChildren({ organisations }: School, orgId: string) {
  const ids = new Set([orgId]);
  // Organisations stand after their parents.
  for (const { id, parentId } of organisations) if (parentId && ids.has(parentId)) ids.add(id);
  return ids;
}

/** What somebody works as. A position without a role has no title. */
export const titlesOf = (positions: Position[]) => [...new Set(positions.flatMap(({ title }) => title || []))];

export interface Member {
  person: Person;
  /** What the institution calls them. */
  name: string;
  positions: Position[];
}

/** Everybody with a position in one of these organisations of an institution, once, in the order of their positions. */
export function membersOf({ people, positions, institutions }: School, tenantId: string, orgIds: ReadonlySet<string>) {
  const byPerson = new Map<string, Position[]>();
  for (const position of positions) {
    if (!orgIds.has(position.orgId)) continue;
    const own = byPerson.get(position.userId);
    if (own) own.push(position);
    else byPerson.set(position.userId, [position]);
  }
  const persons = new Map(people.map((person) => [person.userId, person]));
  const { names } = institutions.find(({ id }) => id === tenantId)!;
  return [...byPerson].map(([userId, own]): Member => {
    const person = persons.get(userId)!;
    return { person, name: names[userId] ?? person.name, positions: own };
  });
}
