import type { Organisation, School } from '.';

/** The chain from an organisation up to its institution's root. */
export function withParents({ organisations }: School, orgId: string) {
  const chain: Organisation[] = [];
  for (let id: string | undefined = orgId; id; id = chain.at(-1)!.parentId) chain.push(organisations.find((org) => org.id === id)!);
  return chain;
}

/** Where a person belongs: the organisations of their positions and everything above those. */
export function organisationsOf(school: School, userId: string) {
  const own = school.positions.filter((position) => position.userId === userId).flatMap(({ orgId }) => withParents(school, orgId));
  return [...new Set(own)];
}
