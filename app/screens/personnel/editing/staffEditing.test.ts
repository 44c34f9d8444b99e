import { control } from '../../../../sandbox/control';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { membershipsOf } from '../../../../sandbox/school/personnel/memberships';
import { fillForm } from '../../../forms/fillForm';
import type { FormValues } from '../../../forms/FormObject';
import { TenantUserType } from '../../../services/contacts/tenantUser';
import { setNotice } from '../../../services/notices/notice';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { setScreens } from '../../../ui/window/screens';
import { StaffApi } from '../api';
import { OfficialStaffDetailStore } from './OfficialStaffDetailStore';
import { StaffAddStore } from './StaffAddStore';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));

const HAIDIAN = { id: 't1-o-3', name: '海淀校区' };
const [MANAGER, TEACHER] = [16, 'u0017'];
const roles = (...names: string[]) => names.map((name) => `t1-${name}`);

const notice = { text: jest.fn(), fail: jest.fn(), loading: () => jest.fn(), alert: jest.fn() };
let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  jest.clearAllMocks();
  setNotice(notice);
  sandbox = connectSandbox();
  await StorageHelper.clear();
  await sandbox.signIn(MANAGER, HAIDIAN.id);
  StaffCrumbStore.setCrumbs([{ org: HAIDIAN }]);
});

async function openTeacher(changes: FormValues) {
  const store = new OfficialStaffDetailStore(TEACHER);
  await store.initData();
  const { name, email, orgs } = store.staffInfo!;
  fillForm(store.form, { name, email, depIds: orgs[0].depIds, roleIds: orgs[0].roleIds }, changes);
  return store;
}

const membership = (userId: string) => {
  const [{ deps, roles: held }] = membershipsOf(sandbox.world.school, 't1', userId);
  return { deps: deps!.map(({ name }) => name), roles: held!.map(({ name }) => name).sort() };
};

test('what people change of one colleague stands together, and is saved once', async () => {
  const one = await openTeacher({ roleIds: roles('语文老师', '班主任') });
  const other = await openTeacher({ roleIds: roles('语文老师', '教务'), email: '' });
  const third = await openTeacher({ name: '何老师', depIds: ['t1-o-3-1', 't1-o-3-3'] });
  // Each of them has a phone of their own.
  setScreens({ navigate() {}, screenInFront: () => ({ isInFront: () => false, onLeave: () => () => {} }) });
  const save = jest.spyOn(StaffApi, 'modifyStaff');
  for (const store of [one, other, third]) await store.validateForm();
  expect(save).toHaveBeenCalledTimes(3);
  expect(membership(TEACHER)).toEqual({ deps: ['教学部', '前台'], roles: ['教务', '班主任', '语文老师'] });
  const { baseInfo } = await StaffApi.getStaffDetail(TEACHER, TenantUserType.official);
  expect(baseInfo).toMatchObject({ name: '何老师', email: '', sn: 'T10017' });
});

test('an administrator keeps the rights that no picker offers; nobody is given them', async () => {
  const store = new OfficialStaffDetailStore('u0016');
  await store.initData();
  const [{ roleIds }] = store.staffInfo!.orgs;
  fillForm(store.form, { roleIds }, { roleIds: [...roleIds, ...roles('语文老师')] });
  await store.validateForm();
  expect(membership('u0016').roles).toEqual(['子管理员', '教学主管', '语文老师']);

  await (await openTeacher({ roleIds: roles('语文老师', '子管理员') })).validateForm();
  expect(membership(TEACHER).roles).toEqual(['语文老师']);
});

test('a colleague who works elsewhere is not moved here', async () => {
  const store = new OfficialStaffDetailStore('u0004');
  await store.initData();
  await store.validateForm();
  expect(notice.text).toHaveBeenCalledWith('该成员不属于当前机构，请切换机构后再修改');
  expect(membership('u0004').deps).toEqual(['数学组']);
});

test('only the newest number is asked about, each former colleague anew, and the answer goes with the entry', async () => {
  const store = new StaffAddStore({ org: HAIDIAN });
  const check = store.phoneCheck;
  const [first, second] = ['13800138041', '13800138040'];
  const verify = jest.spyOn(StaffApi, 'verifyPhone');
  let answer = () => {};
  verify.mockImplementationOnce(async () => {
    await new Promise<void>((resolve) => (answer = resolve));
    return { status: 2, msg: 'late' };
  });
  const late = store.onPhoneChange('13800138004');
  await store.onPhoneChange(first);
  answer();
  await late;
  expect(check.personnelInfo).toMatchObject({ name: '沈知远', orgName: ['朝阳校区', '海淀校区'] });
  const answerYes = () => jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  answerYes();
  await store.onPhoneChange(first);
  expect(ModalAlert).toHaveBeenCalledTimes(1);
  expect(check.staffSelect).toBe(1);

  await store.onPhoneChange(second);
  expect(ModalAlert).toHaveBeenCalledTimes(2);
  fillForm(store.form, {}, { name: '阿依古丽·买买提', phone: second });
  await store.submit();
  expect(notice.text).toHaveBeenCalledWith('请确认是否关联人事档案');
  answerYes();
  await store.submit();
  expect(sandbox.world.school.candidates.at(-1)).toMatchObject({
    phone: second,
    fileId: 'file-t1-u0040',
    orgId: HAIDIAN.id,
    state: 'listed',
  });

  const colleague = new StaffAddStore({ org: HAIDIAN });
  fillForm(colleague.form, {}, { name: '某某', phone: '13800138004' });
  const before = sandbox.world.school.candidates.length;
  await colleague.submit();
  expect(sandbox.world.school.candidates).toHaveLength(before);
});

test('of somebody who has not joined yet the part of this organisation is changed, and what others changed meanwhile stays', async () => {
  const { candidates } = sandbox.world.school;
  const candidate = candidates.find(({ name, orgId }) => name === '许文博' && orgId === HAIDIAN.id)!;
  const open = async (changes: FormValues) => {
    const store = new StaffAddStore({ id: candidate.id });
    await store.initData();
    fillForm(store.form, store.userData!, changes);
    return store;
  };
  const [one, other] = [await open({ sn: 'A1' }), await open({ roleIds: [...roles('音乐老师'), ...roles('教务')] })];
  await one.submit();
  await other.submit();
  expect(candidate).toMatchObject({ sn: 'A1', depIds: ['t1-o-3-1'], titles: ['教务', '音乐老师'] });
});

test('a colleague whose reply got lost is not added a second time', async () => {
  const store = new StaffAddStore({ org: HAIDIAN });
  const phone = '13912340987';
  const enter = (name: string) => fillForm(store.form, {}, { name, phone, depIds: ['t1-o-3-1'], roleIds: roles('语文老师') });
  const added = async () => (await StaffApi.getOrgStaff('t1-o-3-1', TenantUserType.temp)).filter(({ name }) => /^何小/.test(name));
  enter('何小兰');
  const mend = breakLink('user/org', 'after', true);
  await store.submit();
  mend();
  enter('何小岚');
  await store.submit();
  expect((await added()).map(({ name }) => name)).toEqual(['何小兰']);
});

test('a colleague whose number cannot be checked is added, and no other one’s file goes with them', async () => {
  const store = new StaffAddStore({ org: HAIDIAN });
  await store.onPhoneChange('13800138041');
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  const phone = '13912340988';
  fillForm(store.form, {}, { name: '何小梅', phone });
  control(sandbox.world).failures.push({ path: 'valid-phone', status: 500, body: {}, times: 1 });
  await store.submit();
  expect(sandbox.world.school.candidates.at(-1)).toMatchObject({ phone, fileId: undefined });
});
