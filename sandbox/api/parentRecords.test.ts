import { VisitListType } from '../../app/services/crm/VisitRecord';
import { createWorld } from '../world';
import type { Call } from './endpoint';
import { parentRecords } from './parentRecords';

const [OWNER, STRANGER] = [11, 14];

const open = () => {
  const world = createWorld();
  const ask = (person: number, endpoint: string, { query = {}, body = {} }: Pick<Partial<Call>, 'query' | 'body'>) =>
    parentRecords[endpoint]({ world, user: world.school.people[person - 1], tenantId: 't1', orgId: 't1-o-2', query, body } as Call);
  const appointment = world.school.visits.find(
    ({ familyId, status, inviter }) => familyId === 'f136' && status === VisitListType.reservation && inviter === 'u0011',
  )!;
  return { ...world.school, appointment, ask };
};

test('an appointment is deleted by whoever looks after the parent, and by nobody else', () => {
  const { visits, appointment, ask } = open();
  const remove = (person: number) => ask(person, 'DELETE api/visit/my-visit', { query: { id: appointment.id } });
  expect(() => remove(STRANGER)).toThrow('只有邀约人');
  expect(visits).toContain(appointment);
  remove(OWNER);
  expect(visits).not.toContain(appointment);
  expect(() => remove(OWNER)).toThrow('该预约不存在或已被删除');
});

test('whoever has come or stayed away is not marked again', () => {
  const { appointment, ask } = open();
  const miss = () => ask(OWNER, 'POST api/visit/my-visit/absent', { body: { id: appointment.id } });
  miss();
  expect(appointment.status).toBe(VisitListType.miss);
  expect(miss).toThrow('该预约已结束');
});
