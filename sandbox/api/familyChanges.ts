import type { Call } from './endpoint';

/** Enters into the library's log what somebody did with so many parents. */
export function recordChange({ world, user, orgId }: Pick<Call, 'world' | 'user' | 'orgId'>, action: string, count: number) {
  world.school.familyChanges.unshift({ orgId, action, count, name: user.name, createdAt: new Date().toISOString() });
}
