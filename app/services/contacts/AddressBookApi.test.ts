import { connectSandbox } from '../../../sandbox/inProcess';
import { ContactsInviteApi } from '../../screens/contacts/api';
import { CompanyInviteStatus } from '../../screens/contacts/organisations/CompanyInviteStatus';
import { ResponseErrorCode } from '../http/refusal';
import { InfoLibApi } from '../parents/InfoLibApi';
import { StorageHelper } from '../session/StorageHelper';
import { TenantEnv } from '../session/TenantEnv';
import { AddressBookApi } from './AddressBookApi';
import { PersonResourceType } from './personKinds';

const HEADMASTER = 1;
const MATHS_TEACHER = 4;
const HAIDIAN_CONSULTANT = 20;

beforeEach(() => StorageHelper.clear());

/** Signs a person in, working for one organisation. */
async function signIn(person: number, tenantId = 't1', orgId?: string) {
  const sandbox = connectSandbox();
  await sandbox.signIn(person);
  await StorageHelper.setMany({ tenantId, ...(orgId && { orgId }) });
  const requests: { url: string; headers: Record<string, unknown>; params?: object; data?: string }[] = [];
  const { answerRequest } = globalThis;
  globalThis.answerRequest = (config) => {
    requests.push({ url: config.url!, headers: { ...config.headers }, params: config.params, data: config.data });
    return answerRequest(config);
  };
  return { ...sandbox, requests };
}

const refusedWith = (code: ResponseErrorCode) => ({ response: { data: { code } } });
const names = (entries: { name: string }[]) => entries.map(({ name }) => name);

test('the tree shows what a person works for, and refuses the rest', async () => {
  await signIn(HEADMASTER);
  expect(names(await AddressBookApi.getOrgsInRootTenant('t1'))).toEqual(['塔弗罗教育', '朝阳校区', '海淀校区']);
  expect(await AddressBookApi.getOrgAllMembers('t1', 't1')).toHaveLength(24);

  await signIn(MATHS_TEACHER);
  expect(await AddressBookApi.getOrgsInRootTenant('t1')).toEqual([{ id: 't1-o-2', name: '朝阳校区', count: 13 }]);
  expect(names(await AddressBookApi.getSubOrgsInOrg('t1', 't1-o-2'))).toEqual(['教学部', '咨询部', '前台']);
  expect(names(await AddressBookApi.getMemberInOrg('t1', undefined, '杨'))).toEqual(['杨帆']);
  const noRight = refusedWith(ResponseErrorCode.SUB_ADMIN_AUTH);
  await expect(AddressBookApi.getUsersInOrg('t1', 't1-o-3-1')).rejects.toMatchObject(noRight);
  await expect(AddressBookApi.getSubOrgsInOrg('t2', 't1-o-2')).rejects.toMatchObject(noRight);
  await expect(AddressBookApi.getOrgAllMembers('t3')).rejects.toMatchObject(noRight);
});

test('a search and its invitations go to the institution that was searched', async () => {
  const { requests, world } = await signIn(2, 't1', 't1-o');
  await AddressBookApi.getTenantUserListByName('t2', '');
  expect(requests[0].headers).toMatchObject({ VKTT: 't2' });
  expect(requests[0].headers).not.toHaveProperty('VKTO');
  await AddressBookApi.getTenantUserListByName('', '');
  expect(requests[1].headers).toMatchObject({ VKTT: 't1', VKTO: 't1-o' });

  const [candidate] = world.school.candidates.filter(({ state }) => state === 'listed');
  await AddressBookApi.inviteTenant(candidate.id, 't1');
  expect(candidate.state).toBe('invited');
});

test('an accepted invitation adds the institution; one that was taken back says so', async () => {
  const { world } = await signIn(HEADMASTER);
  const [open, withdrawn] = await ContactsInviteApi.getInviteList();
  expect(await ContactsInviteApi.getUnReadInviteCount()).toEqual({ count: 2 });
  await expect(ContactsInviteApi.handleInvite(withdrawn.id, true)).rejects.toMatchObject(refusedWith(ResponseErrorCode.PAGE_HANDLE));

  await ContactsInviteApi.handleInvite(open.id, true);
  expect(await ContactsInviteApi.getInviteList()).toMatchObject([{ tenant: '晨星艺术中心', status: CompanyInviteStatus.agree }]);
  expect(names(await AddressBookApi.getAllTenants())).toEqual(['塔弗罗教育', '晨星艺术中心']);
  expect(names((await StorageHelper.get('tenants'))!)).toContain('晨星艺术中心');
  expect(world.school.positions.at(-1)).toMatchObject({ orgId: 't2-o-2' });
});

test('an answer counts although the environment cannot be read afterwards', async () => {
  const { world, requests } = await signIn(HEADMASTER);
  const { answerRequest } = globalThis;
  globalThis.answerRequest = (config) => (config.url === '/user/env' ? Promise.reject(new Error('offline')) : answerRequest(config));
  const [{ id }] = world.school.candidates;
  await ContactsInviteApi.handleInvite(id, true);
  expect(world.school.candidates[0].state).toBe('agreed');
  expect(requests).toHaveLength(1);
});

test('staff lookups follow the current organisation', async () => {
  await signIn(HAIDIAN_CONSULTANT, 't1', 't1-o-3');
  const groups = await InfoLibApi.userList();
  expect(groups.map(({ dep, count }) => [dep, count])).toEqual([
    ['教学部', 4],
    ['咨询部', 2],
    ['前台', 1],
  ]);
  expect((await InfoLibApi.companyUserList()).length).toBeGreaterThan(groups.length);
  const { total } = await InfoLibApi.getResource({ type: PersonResourceType.employee, name: '林' }, 1, 10);
  expect(total).toBe(1);

  const waiting = await InfoLibApi.offsetUnallotedList({}, 0, 50);
  await InfoLibApi.allocParentInfo([waiting.data[0].id], 'u0021');
  expect((await InfoLibApi.offsetUnallotedList({}, 0, 50)).total).toBe(waiting.total - 1);
  expect((await InfoLibApi.parentInfoChangeRecordList({}, 1, 50)).data).toMatchObject([{ action: '分配', count: 1 }]);
  expect(await TenantEnv.getOrgID()).toBe('t1-o-3');
});
