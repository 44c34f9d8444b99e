import { VisitListType } from '../../../app/services/visits/VisitRecord';
import { openSchool } from '../openSchool';
import { parentRecords } from './parentRecords';

const [OWNER, STRANGER] = [11, 14];

const open = () => {
  const school = openSchool(parentRecords);
  const appointment = school.visits.find(
    ({ familyId, status, inviter }) => familyId === 'f136' && status === VisitListType.reservation && inviter === 'u0011',
  )!;
  return { ...school, appointment };
};

test('an appointment is deleted by whoever looks after the parent, and by nobody else', () => {
  const { visits, appointment, ask } = open();
  const remove = (person: number) => ask(person, 'DELETE api/visit/my-visit', { id: appointment.id });
  expect(() => remove(STRANGER)).toThrow('只有邀约人');
  expect(visits).toContain(appointment);
  remove(OWNER);
  expect(visits).not.toContain(appointment);
  expect(() => remove(OWNER)).toThrow('该预约不存在或已被删除');
});

test('whoever has come or stayed away is not marked again', () => {
  const { appointment, ask } = open();
  const miss = () => ask(OWNER, 'POST api/visit/my-visit/absent', { id: appointment.id });
  miss();
  expect(appointment.status).toBe(VisitListType.miss);
  expect(miss).toThrow('该预约已结束');
});
