import { AppStore } from '../../../services/AppStore';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { visitOrganisation } from './visits';

/** Keys of the screens, the one in front last. */
const open: string[] = [];

const goTo = (keys: string[]) => void open.splice(0, Infinity, ...keys);

jest.mock('../../../navigation/NavigationService', () => ({
  currentRoute: () => ({ key: open.at(-1) }),
  isOpen: (key: string) => open.includes(key),
}));

const orgs = ['home', 'second', 'third'].map((id) => ({ id, name: id }));
const [, second, third] = orgs;

async function show(...keys: string[]) {
  goTo(keys);
  AppStore.setCurrentRoute({ screenName: keys.at(-1)!, routeInfo: { key: keys.at(-1) } });
  await new Promise((resolve) => setTimeout(resolve, 20));
}

const visit = (org: (typeof orgs)[number], ...keys: string[]) => visitOrganisation(org, () => goTo(keys)).then(() => show(...keys));

beforeEach(async () => {
  await StorageHelper.setMany({ tenants: [{ id: 't1', name: 't1', orgs }], tenantId: 't1', orgId: 'home' });
  goTo(['list']);
});

test.each([
  ['comes back with the list', ['list'], 'home'],
  ['comes back when the record that took the list’s place is closed', ['tabs'], 'home'],
  ['waits while something lies above the record', ['list', 'record', 'opinion'], 'second'],
])('the organisation %s', async (_, next, expected) => {
  await visit(second, ...(next.includes('tabs') ? ['tabs', 'record'] : ['list', 'record']));
  expect(await TenantEnv.getOrgID()).toBe('second');
  await show(...next);
  expect(await TenantEnv.getOrgID()).toBe(expected);
  await show('list');
});

test('a screen that asks as soon as it is back asks for its own organisation', async () => {
  await visit(second, 'list', 'record');
  expect(await StorageHelper.get('visit')).toEqual({ home: 'home', away: 'second' });
  goTo(['list']);
  expect(await TenantEnv.getOrgID()).toBe('home');
  expect(await StorageHelper.get('visit')).toBeNull();
});

test('whoever went on before the record could open has visited nothing', async () => {
  await visitOrganisation(second, () => {});
  expect(await TenantEnv.getOrgID()).toBe('home');
});

test('whoever chose another organisation on the way keeps it', async () => {
  await visit(second, 'list', 'record');
  await TenantEnv.switchOrgId('third');
  await show('list');
  expect(await TenantEnv.getOrgID()).toBe('third');
});

test('visits within visits end one by one', async () => {
  await visit(second, 'list', 'record');
  await show('list', 'record', 'upper list');
  await visit(third, 'list', 'record', 'upper list', 'upper record');
  await show('list', 'record', 'upper list');
  expect(await TenantEnv.getOrgID()).toBe('second');
  await show('list');
  expect(await TenantEnv.getOrgID()).toBe('home');
});

test('a record that takes the place of another visited one leads home at once', async () => {
  await visit(second, 'list', 'record');
  await show('list', 'record', 'upper list');
  await visit(third, 'list', 'other record');
  await show('list');
  expect(await TenantEnv.getOrgID()).toBe('home');
});
