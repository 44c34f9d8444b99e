import { createWorld } from '../world';
import type { Endpoints } from './endpoint';

/** For tests: a school of their own, whose people ask an area's endpoints from one of the campuses. */
export function openSchool(endpoints: Endpoints) {
  const world = createWorld();
  const { people } = world.school;
  /** `sent` is passed both as body and as query. */
  const ask = (person: number, endpoint: string, sent: object = {}): any => {
    const user = people[person - 1];
    const place = { tenantId: 't1', orgId: 't1-o-2', origin: 'http://sandbox' };
    return endpoints[endpoint]({ world, user, ...place, body: sent, query: sent, params: {}, token: '' });
  };
  return { world, ...world.school, ask };
}
