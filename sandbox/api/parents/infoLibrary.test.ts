import { openSchool } from '../openSchool';
import { infoLibrary } from './infoLibrary';

const [HEAD, CONSULTANT, COLLEAGUE] = [10, 11, 12];

const open = () => {
  const { ask, ...school } = openSchool(infoLibrary);
  return { ...school, ask: (person: number, path: string, body: object) => ask(person, `POST api/parent-info/${path}`, body) };
};

test('a parent whom a colleague has allotted meanwhile is refused, with all who were chosen beside them', () => {
  const { families, familyChanges, ask } = open();
  const [first, second] = families;
  ask(HEAD, 'alloc', { families: [first.id], owner: 'u0011' });
  expect(() => ask(CONSULTANT, 'alloc', { families: [first.id, second.id], owner: 'u0012' })).toThrow(first.name);
  expect([first.owner, second.owner]).toEqual(['u0011', undefined]);
  expect(familyChanges[0]).toMatchObject({ action: '分配', count: 1 });
});

test('a refused allotment names everybody who was taken; of many the first five, and their number', () => {
  const { families, ask } = open();
  const refusalOf = (count: number) => {
    const chosen = families.filter(({ owner }) => owner).slice(0, count);
    const names = chosen.slice(0, 5).map(({ name }) => name);
    const allot = () => ask(CONSULTANT, 'alloc', { families: chosen.map(({ id }) => id), owner: 'u0012' });
    return { allot, names: names.join('、') };
  };
  const [few, many] = [refusalOf(2), refusalOf(7)];
  expect(few.allot).toThrow(`${few.names}已被同事分配`);
  expect(many.allot).toThrow(`${many.names}等7位家长已被同事分配`);
});

test('consultants transfer their own parents alone, their head those of all', () => {
  const { families, ask } = open();
  const family = families.find(({ owner }) => owner === 'u0011')!;
  const transfer = (person: number, owner: string) => ask(person, 'transfer', { families: [family.id], owner });
  expect(() => transfer(COLLEAGUE, 'u0012')).toThrow('不由您负责');
  transfer(CONSULTANT, 'u0012');
  transfer(HEAD, 'u0013');
  expect(family.owner).toBe('u0013');
});

test('a search finds what its placeholder promises', () => {
  const { families, students, people, ask } = open();
  const total = (list: string, search: object) => ask(HEAD, `list/${list}/offset`, { search, size: 50 }).total;
  const [lead] = families;
  const owned = families.find(({ owner }) => owner === 'u0011')!;
  students.find(({ familyId }) => familyId === lead.id)!.school = '星河小学';
  for (const name of [lead.name, lead.phone, '星河小学']) expect(total('unallocated', { name, owner: name })).toBeGreaterThan(0);
  const owner = people.find(({ userId }) => userId === owned.owner)!.name;
  for (const name of [owned.phone, owner]) expect(total('allocated', { name, owner: name, phone: name })).toBeGreaterThan(0);
  expect(total('unallocated', { name: owner, owner })).toBe(0);
});
