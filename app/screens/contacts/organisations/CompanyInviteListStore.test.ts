import { DeviceEventEmitter } from 'react-native';
import { control } from '../../../../sandbox/control';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { StorageHelper } from '../../../services/session/StorageHelper';
import type { Tenant } from '../../../services/session/TenantEnv';
import { UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { CompanyInviteListStore } from './CompanyInviteListStore';
import { CompanyInviteStatus } from './CompanyInviteStatus';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ...jest.requireActual('../../../ui/dialogs/ModalAlert'), ModalAlert: jest.fn() }));

const announced = jest.fn();
const { world, signIn } = connectSandbox();

beforeAll(async () => {
  await signIn(1);
  DeviceEventEmitter.addListener('UserEnvChangedNoti', announced);
});

test('an answer counts although the list cannot be read again', async () => {
  const store = new CompanyInviteListStore();
  await store.initData();
  control(world).failures.push({ path: 'invite/list', status: 400, body: { code: 1, message: '稍后再试' }, times: 1 });
  await store.handleInvite(store.dataList![0].id, true);
  expect(store.dataList!.map(({ status }) => status)).toEqual([CompanyInviteStatus.agree, CompanyInviteStatus.waitHandle]);
  expect(announced).toHaveBeenCalledWith(UserEnvChangedType.org);
});

test('an invitation that was taken back is told by the page, and is gone after that', async () => {
  const store = new CompanyInviteListStore();
  await store.initData();
  announced.mockClear();
  const { id } = store.dataList![1];
  // The second tap comes before the screen is covered.
  await Promise.all([store.handleInvite(id, false), store.handleInvite(id, false)]);
  expect(ModalAlert).toHaveBeenCalledTimes(1);
  expect(ModalAlert).toHaveBeenCalledWith(expect.objectContaining({ content: '该邀请已被撤回' }));
  expect(announced).not.toHaveBeenCalled();
  await jest.mocked(ModalAlert).mock.calls[0][0].onPress!();
  expect(store.dataList).toHaveLength(1);
});

test('whoever has joined although the reply got lost works there at once', async () => {
  await signIn(2);
  const store = new CompanyInviteListStore();
  await store.initData();
  breakLink('contacts/invite', 'after');
  await store.handleInvite(store.dataList![0].id, true);
  expect(await StorageHelper.get<Tenant[]>('tenants')).toContainEqual(expect.objectContaining({ id: 't3' }));
});
