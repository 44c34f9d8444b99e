import { ParentApi } from '../../../app/services/parents/ParentApi';
import { connectSandbox } from '../../inProcess';
import { userIdOf } from '../../school/people';

const { world, signIn } = connectSandbox();

const OWNER = 11;
const SHARER = 12;
const OTHER = 13;

const as = (person: number) => signIn(person, 't1-o-2');

const shared = world.school.families.find(
  ({ owner, sharers, signedStatus }) => owner === userIdOf(OWNER) && sharers.includes(userIdOf(SHARER)) && !signedStatus,
)!;

const deeds: Record<string, () => Promise<unknown>> = {
  transfer: () => ParentApi.transferParent([shared.id], userIdOf(OTHER)),
  share: () => ParentApi.changeParentShare([shared.id], [userIdOf(OTHER)]),
  'give up': () => ParentApi.giveUpParent([shared.id], false),
  edit: () => ParentApi.modifyParentDetail(shared.id, { name: '新名字' }),
  read: () => ParentApi.parentDetail(shared.id),
};

test.each([
  [SHARER, ['transfer', 'share']],
  [OTHER, ['transfer', 'share', 'give up', 'edit']],
])('person %i may not do everything with a parent of a colleague', async (person, refused) => {
  await as(person);
  const before = { ...shared };
  for (const deed of refused) await expect(deeds[deed]()).rejects.toThrow();
  expect(shared).toEqual(before);
  await expect(deeds.read()).resolves.toMatchObject({ family: { id: shared.id }, owner: { id: userIdOf(OWNER) } });
});

test('what is not sent was emptied', async () => {
  await as(OWNER);
  await ParentApi.modifyParentDetail(shared.id, { name: '李明', address: '和平路1号', note: '周末有空' });
  await ParentApi.modifyParentDetail(shared.id, { name: '李明', address: '', note: '周末有空' });
  const { family } = await ParentApi.parentDetail(shared.id);
  expect(family).toMatchObject({ note: '周末有空' });
  expect([family.address, family.backPhones]).toEqual([undefined, undefined]);
});

test('a list is searched by name, number and school', async () => {
  await as(OWNER);
  const total = async (filter: object) => (await ParentApi.getParentList({ signedType: 0, orders: 'intoDESC', ...filter }, 1, 10)).total;
  const everybody = await total({});
  for (const familyName of [shared.name, shared.phone, '实验小学']) {
    const found = await total({ familyName });
    expect(found).toBeGreaterThan(0);
    expect(found).toBeLessThan(everybody);
  }
  expect((await total({ sharer: 'meOwner' })) + (await total({ sharer: 'shareMe' }))).toBe(everybody);
});

test('whoever shares a parent gives up their own part alone; the owner gives the parent back to the library', async () => {
  await as(SHARER);
  await deeds['give up']();
  expect(shared).toMatchObject({ owner: userIdOf(OWNER), sharers: [] });
  await as(OWNER);
  await deeds['give up']();
  expect(shared.owner).toBeUndefined();
  expect(world.school.familyChanges.slice(0, 2).map(({ action }) => action)).toEqual(['放弃', '放弃共享']);
});
