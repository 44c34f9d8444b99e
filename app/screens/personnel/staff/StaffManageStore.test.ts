import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { TenantInviteState } from '../../../services/contacts/tenantUser';
import { setNotice } from '../../../services/notices/notice';
import { StaffManageStore } from './StaffManageStore';

setNotice({ text: jest.fn(), fail: jest.fn(), loading: () => jest.fn(), alert: jest.fn() });

test('whoever was invited although the reply got lost cannot be invited again', async () => {
  await connectSandbox().signIn(16, 't1-o-3');
  const store = new StaffManageStore('t1-o-3-1');
  await store.initData();
  const { id } = store.tempUser.find(({ status }) => status !== TenantInviteState.inviting)!;
  breakLink('user/tenant/invite', 'after');
  await store.onInVite(id);
  expect(store.tempUser.find((member) => member.id === id)).toMatchObject({ status: TenantInviteState.inviting });
});
