import { connectSandbox } from '../../../../sandbox/inProcess';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { verifyLoginStatus } from '../../../services/session/userEnv';
import { CloudDiskMainStore } from './CloudDiskMainStore';

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  await StorageHelper.clear();
  sandbox = connectSandbox();
});

const names = ({ pageData }: CloudDiskMainStore) => pageData.map(({ name }) => name);

test('a look at the tab stays in an organisation that was joined meanwhile', async () => {
  await sandbox.signIn(4, 't1-o-2');
  const store = new CloudDiskMainStore();
  await store.initIterator();
  expect(store.organisations.orgs).toHaveLength(1);

  sandbox.world.school.positions.push({ userId: 'u0004', orgId: 't2-o-1', title: '老师', isAdmin: false, onJob: true });
  await StorageHelper.setMany({ tenantId: 't2', orgId: 't2-o' });
  await store.initIterator();
  expect(await TenantEnv.getOrgID()).toBe('t2-o');
  expect(store.organisations.currentOrgName).toBe('晨星艺术中心');
});

test('the menu follows when another screen has learnt of an organisation that was joined, or left', async () => {
  await sandbox.signIn(4, 't1-o-2');
  const store = new CloudDiskMainStore();
  await store.initIterator();
  const { school } = sandbox.world;
  const { positions } = school;
  for (const [now, count] of [
    [[...positions, { userId: 'u0004', orgId: 't2-o-1', title: '老师', isAdmin: false, onJob: true }], 2],
    [positions, 1],
  ] as const) {
    school.positions = [...now];
    await verifyLoginStatus();
    await store.initIterator();
    expect(store.organisations.orgs).toHaveLength(count);
    expect(store.organisations.currentOrgName).toBe('朝阳校区');
  }
});

test('another organisation has other recent files', async () => {
  await sandbox.signIn(1, 't1-o');
  const store = new CloudDiskMainStore();
  await store.initIterator();
  expect(names(store)).toContain('周例会纪要.txt');
  await store.chooseOrganisation(1);
  expect(names(store)).toEqual(['朝阳校区大厅.jpg']);
});

test('somebody without an organisation asks the platform for nothing, until they have one', async () => {
  const request = jest.spyOn(globalThis, 'answerRequest');
  const store = new CloudDiskMainStore();
  await store.initIterator();
  expect([store.noOrg, request.mock.calls]).toEqual([true, []]);
  await sandbox.signIn(1, 't1-o');
  await store.initIterator();
  expect(store.noOrg).toBe(false);
});
