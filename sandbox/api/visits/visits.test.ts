import dayjs from 'dayjs';
import type { VisitRecord } from '../../../app/services/visits/VisitRecord';
import { VisitListType } from '../../../app/services/visits/VisitRecord';
import { openSchool } from '../openSchool';
import { myVisits } from './myVisits';
import { reception } from './reception';

const [OWNER, COLLEAGUE, RECEPTION] = [11, 12, 14];

const open = () => {
  const school = openSchool({ ...reception, ...myVisits });
  const appointment = school.visits.find(
    ({ familyId, status, inviter }) => familyId === 'f136' && status === VisitListType.reservation && inviter === 'u0011',
  )!;
  const list = (status: VisitListType, filter: object = {}) =>
    school.ask(RECEPTION, 'POST api/visit/manage/list', { status, size: 1000, ...filter }) as { total: number; data: VisitRecord[] };
  const confirm = (details: object = {}) =>
    school.ask(RECEPTION, 'PUT api/visit/manage/confirm', { id: appointment.id, escortType: 2, ...details });
  return { ...school, appointment, list, confirm };
};

test('an appointment is deleted by whoever looks after the parent, and by nobody else', () => {
  const { visits, appointment, ask } = open();
  const remove = (person: number) => ask(person, 'DELETE api/visit/my-visit', { id: appointment.id });
  expect(() => remove(RECEPTION)).toThrow('只有邀约人');
  expect(visits).toContain(appointment);
  remove(OWNER);
  expect(visits).not.toContain(appointment);
  expect(() => remove(OWNER)).toThrow('该预约不存在或已被删除');
});

test('whoever has come or stayed away is not marked again', () => {
  const { appointment, ask, confirm } = open();
  const miss = () => ask(OWNER, 'POST api/visit/my-visit/absent', { id: appointment.id });
  miss();
  expect(appointment.status).toBe(VisitListType.miss);
  expect(miss).toThrow('该预约已结束');
  expect(confirm).toThrow('爽约');
});

test('an arrival counts once, clears what was emptied, and gives the appointment back when it is cancelled', () => {
  const { appointment, ask, list, confirm } = open();
  const { stuGrade } = appointment;
  confirm({ name: undefined });
  expect(appointment).toMatchObject({ status: VisitListType.visit, escortType: 2, stuGrade });
  expect(appointment.stuName).toBeUndefined();
  expect(confirm).toThrow('已确认到访');
  expect(list(VisitListType.visit).data[0]).toMatchObject({ id: appointment.id, lastTime: 3 });
  const cancel = () => ask(RECEPTION, 'POST api/visit/manage/cancel', { id: appointment.id });
  cancel();
  expect(appointment).toMatchObject({ status: VisitListType.reservation, arrivedDateTime: undefined });
  expect(cancel).toThrow('已撤销');
});

test('somebody unknown who walks in needs a source, stands in the library then, and leaves nothing when the visit is cancelled', () => {
  const { families, visits, ask } = open();
  const walkIn = { pubFamilyName: '赵小芳', phone: '13512345678', configVisitChannelId: 'channel1', escortType: 1, visitingPurpose: 3 };
  const register = (more: object = {}) => ask(RECEPTION, 'POST api/visit/manage/direct', { ...walkIn, ...more });
  expect(() => register()).toThrow('请选择信息来源');
  register({ intoFrom: 'source2' });
  expect(families.at(-1)).toMatchObject({ name: '赵小芳', infoFrom: 'source2', owner: undefined });
  const { length } = visits;
  ask(RECEPTION, 'POST api/visit/manage/cancel', { id: visits.at(-1)!.id });
  expect(visits).toHaveLength(length - 1);
});

test('the front desk’s lists are narrowed by whatever their filter says', () => {
  const { list } = open();
  const { visit } = VisitListType;
  const everybody = list(visit);
  const found = (filter: object) => {
    const { total, data } = list(visit, filter);
    expect(total).toBeGreaterThan(0);
    expect(total).toBeLessThan(everybody.total);
    return data;
  };
  for (const row of found({ hasReceptionist: false })) expect(row.receptionist).toBeUndefined();
  for (const row of found({ signStatus: 0 })) expect(row.signStatus).toBe(0);
  for (const row of found({ lastTimeStatus: 'halfMonth' })) expect(row.lastTime).toBeGreaterThan(7);
  for (const row of found({ channel: ['channel5'], escortType: [5] })) expect(row).toMatchObject({ channel: '地推传单', escortType: 5 });
  for (const row of found({ familyName: '朱建国', userName: '朱建国' })) expect(row.receptionist).toBe('朱建国');
  const today = { beginDate: dayjs().startOf('day').toISOString(), endDate: dayjs().endOf('day').toISOString() };
  expect(found(today).length).toBeGreaterThan(0);
  expect(
    list(VisitListType.reservation, today).data.filter(({ promiseDateTime }) => promiseDateTime! < new Date().toISOString()),
  ).not.toEqual([]);
});

test('an appointment is changed without losing what was typed about its purpose', () => {
  const { visits, families, students, ask } = open();
  const family = families.find(({ id, owner }) => owner === 'u0011' && students.some(({ familyId }) => familyId === id))!;
  const details = {
    configVisitChannelId: 'channel2',
    escortType: 3,
    visitingPurpose: 10,
    inviteDateTime: dayjs().add(1, 'day').toISOString(),
  };
  const add = (person: number) =>
    ask(person, 'POST api/visit/my-visit', { ...details, pubFamilyId: family.id, visitingPurposeRecord: '看看教室' });
  expect(() => add(RECEPTION)).toThrow('只有家长的负责人');
  add(OWNER);
  const visit = visits.at(-1)!;
  const child = students.find(({ familyId }) => familyId === family.id)!;
  const change = (more: object) => ask(OWNER, 'PUT api/visit/my-visit', { ...details, id: visit.id, ...more });
  change({ escortType: 4, stuId: child.id, stuName: child.name });
  expect(visit).toMatchObject({ escortType: 4, stuName: child.name, visitingPurposeRecord: '看看教室' });
  change({ visitingPurpose: 1 });
  expect(visit).toMatchObject({ stuName: child.name, visitingPurposeRecord: undefined });
  expect(() => change({ configVisitChannelId: 'channel5' })).toThrow('该渠道已停用');
  expect(() => ask(COLLEAGUE, 'POST api/visit/my-visit/approve', { id: visit.id })).toThrow('只有邀约人');
});

test('a parent who comes brings on the target of whoever has invited them', () => {
  const { growth, ask, appointment, confirm } = open();
  const target = growth.tasks
    .filter(({ userId }) => userId === appointment.inviter)
    .flatMap(({ stages }) => stages.flat())
    .find(({ work }) => work?.source === '到访记录')!.work!;
  const before = target.completed;
  confirm();
  expect(target.completed).toBe(before + 1);
  ask(RECEPTION, 'POST api/visit/manage/cancel', { id: appointment.id });
  expect(target.completed).toBe(before);
});
