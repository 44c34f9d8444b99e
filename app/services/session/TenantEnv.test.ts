import { StorageHelper } from './StorageHelper';
import { type Tenant, TenantEnv } from './TenantEnv';

const tenant = (id: string, ...orgs: string[]): Tenant => ({ id, name: id, orgs: orgs.map((org) => ({ id: org, name: org })) });

beforeEach(() => StorageHelper.clear());

test.each([
  ['the first organisation with an id decides', [tenant('A'), tenant('B', '', 'b2')], { tenantId: 'B', orgId: 'b2' }],
  ['without any organisation the first tenant is taken', [tenant('A'), tenant('B')], { tenantId: 'A', orgId: null }],
  ['an empty list chooses nothing', [], { tenantId: null, orgId: null }],
])('first environment: %s', async (_title, tenants, expected) => {
  await TenantEnv.saveEnv(tenants);
  expect(await TenantEnv.getCurrent()).toEqual(expected);
});

test.each([
  ['keeps a choice that still stands', [tenant('A', 'a1'), tenant('B', 'b0', 'b1')], { tenantId: 'B', orgId: 'b1' }],
  ['chooses anew when the organisation was left', [tenant('A', 'a1'), tenant('B', 'b0')], { tenantId: 'A', orgId: 'a1' }],
  ['chooses anew when the institution was left', [tenant('C', 'c1')], { tenantId: 'C', orgId: 'c1' }],
  ['forgets the choice of who belongs nowhere now', [], { tenantId: null, orgId: null }],
])('a later environment %s', async (_title, tenants, expected) => {
  await TenantEnv.saveEnv([tenant('A', 'a1'), tenant('B', 'b1')]);
  await TenantEnv.switchOrgId('b1');
  await TenantEnv.saveEnv(tenants);
  expect(await TenantEnv.getCurrent()).toEqual(expected);
});

test('an organisation is taken with its institution, and an unknown one changes nothing', async () => {
  await TenantEnv.saveEnv([tenant('A', 'a1'), tenant('B', 'b1'), tenant('C', 'b1')]);
  await TenantEnv.switchOrgId('nobody');
  expect(await TenantEnv.getCurrent()).toEqual({ tenantId: 'A', orgId: 'a1' });
  await TenantEnv.switchOrgId('b1');
  expect(await TenantEnv.getCurrent()).toEqual({ tenantId: 'C', orgId: 'b1' });
});

test('whoever asks for the organisation hears of the one that is being chosen', async () => {
  await TenantEnv.saveEnv([tenant('A', 'a1'), tenant('B', 'b1')]);
  void TenantEnv.queueSwitch(() => TenantEnv.switchOrgId('b1'));
  expect(await TenantEnv.getCurrent()).toEqual({ tenantId: 'B', orgId: 'b1' });
});

test.each([
  ['is at home again', 'b1', 'a1'],
  ['stays in an organisation that was chosen on the way', 'c1', 'c1'],
])('an app that was ended during a visit %s', async (_, orgId, expected) => {
  await TenantEnv.saveEnv([tenant('A', 'a1'), tenant('B', 'b1'), tenant('C', 'c1')]);
  await StorageHelper.setMany({ orgId, visit: { home: 'a1', away: 'b1' } });
  void TenantEnv.endStoredVisit();
  expect(await TenantEnv.getOrgID()).toBe(expected);
  expect(await StorageHelper.get('visit')).toBeNull();
});

test('the end of a session leaves everything that is not part of it', async () => {
  await StorageHelper.setMany({ version: '1.0.0', currentOrgName: '总部' });
  await StorageHelper.set('loginInfo', { token: 'T' });
  await TenantEnv.saveEnv([tenant('A', 'a1')]);
  await TenantEnv.clearLocalStorage();
  expect(await StorageHelper.get('loginInfo')).toBeNull();
  expect(await TenantEnv.getCurrent()).toEqual({ tenantId: null, orgId: null });
  expect(await StorageHelper.get('version')).toBe('1.0.0');
});

test('the name of the organisation is never that of whoever used the phone before', async () => {
  const nameAfter = async (...tenants: Tenant[]) => {
    await TenantEnv.clearLocalStorage();
    await TenantEnv.saveEnv(tenants);
    return StorageHelper.get('currentOrgName');
  };
  expect(await nameAfter(tenant('A', 'a1'))).toBe('a1');
  expect(await nameAfter(tenant('B', 'b1', 'b2'))).toBe('b1');
  await TenantEnv.switchOrgId('b2');
  expect(await StorageHelper.get('currentOrgName')).toBe('b2');
  expect(await nameAfter(tenant('C'))).toBeNull();
});
