import type { School } from '..';
import { organisationsOf, withChildren } from '../membership';
import type { DiskEntry, DiskShare } from '.';

/** The people who can open a shared entry, without its owner. A department stands for its own staff only, as the app counts them. */
export function receiversOf({ positions }: School, { owner }: DiskEntry, { people, departments }: DiskShare) {
  const staff = positions.filter(({ orgId }) => departments.includes(orgId)).map(({ userId }) => userId);
  return [...new Set([...people, ...staff])].filter((userId) => userId !== owner);
}

/**
 * The organisations in which a person finds what is shared with them: the one where it was shared, or their own below it
 * when they don't work there.
 */
export function placesOf(school: School, { orgId }: DiskEntry, userId: string) {
  const own = organisationsOf(school, userId).map(({ id }) => id);
  if (own.includes(orgId)) return [orgId];
  const below = withChildren(school, orgId);
  return own.filter((id) => below.has(id));
}
