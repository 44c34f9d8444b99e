import { connectSandbox } from '../../../sandbox/inProcess';
import { AppStore } from '../../services/AppStore';
import { StorageHelper } from '../../services/session/StorageHelper';
import { TenantEnv } from '../../services/session/TenantEnv';
import { OrganisationStore } from './OrganisationStore';

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  await StorageHelper.clear();
  sandbox = connectSandbox();
});

async function open(person: number) {
  await sandbox.signIn(person);
  const organisations = new OrganisationStore();
  await organisations.handleTenantsAndOrgs();
  return organisations;
}

test('a choice holds for every later request, and for the other screens', async () => {
  const [here, there] = [await open(5), await open(5)];
  const other = here.orgs.findIndex(({ name }) => name === '晨星艺术中心');
  await here.setCurrentOrgIndex(other);
  expect(await TenantEnv.getCurrent()).toEqual({ tenantId: 't2', orgId: here.orgs[other].id });
  await there.setInitialOrg();
  expect(there.currentOrgName).toBe('晨星艺术中心');
});

test('the call seat is signed out with the organisation that it was signed in for, and not by a look at the list', async () => {
  const organisations = await open(1);
  AppStore.setCallRegistered(true);
  await organisations.setInitialOrg();
  expect(AppStore.isCallRegistered).toBe(true);
  await organisations.setCurrentOrgIndex(1);
  expect(AppStore.isCallRegistered).toBe(false);
});

test('a choice is not undone by a list that was on its way', async () => {
  const organisations = await open(1);
  const reload = organisations.handleTenantsAndOrgs();
  const choices = [2, 1].map(organisations.setCurrentOrgIndex);
  const restored = organisations.setInitialOrg();
  await Promise.all([reload, restored, ...choices]);
  expect(organisations.currentOrgIndex).toBe(1);
  expect(await TenantEnv.getOrgID()).toBe(organisations.orgs[1].id);
  expect(await StorageHelper.get('currentOrgName')).toBe(organisations.orgs[1].name);
});

test.each([
  ['十二个字的机构名称不会短', '十二个字的机构名称不会短'],
  ['十三个字的机构名称会被缩短', '十三个字的机构名称...'],
])('the name %s', async (name, shown) => {
  sandbox.world.school.organisations[0].name = name;
  const { currentOrgName } = await open(1);
  expect(currentOrgName).toBe(shown);
  expect(await StorageHelper.get('currentOrgName')).toBe(shown);
});

test('somebody without an institution has none to choose', async () => {
  const organisations = await open(1);
  sandbox.world.school.positions = [];
  await expect(organisations.handleTenantsAndOrgs()).rejects.toThrow('该用户没有子机构');
  expect(organisations.orgs).toEqual([]);
});
