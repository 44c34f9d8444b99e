import { connectSandbox } from '../../../../sandbox/inProcess';
import { userIdOf } from '../../../../sandbox/school/people';
import { CloudDiskApi } from '../api';
import { ShareEditStore } from './ShareEditStore';

jest.mock('../operations/CloudDiskFileActions', () => ({ succeed: jest.fn() }));

test('whoever was added to a share on another phone keeps it, and whoever was removed there does not come back', async () => {
  const { signIn } = connectSandbox();
  await signIn(1, 't1-o');
  const find = async () => (await CloudDiskApi.SearchFile({ name: '周例会纪要' }, 1, 10)).data[0];
  const shareWith = async (...people: number[]) =>
    CloudDiskApi.SharedUpdate({ ...(await find()), deptGroup: [], userGroup: people.map(userIdOf) });
  await shareWith(2, 3);
  const store = new ShareEditStore({ item: await find(), editShared: true });
  await shareWith(3, 4);
  const { userId } = store.filterParams;
  store.form.bindField('userId', { initialValue: [...userId, { userId: userIdOf(5), name: '' }], rules: [] });
  store.form.bindField('departmentIdList', { initialValue: [], rules: [] });
  await store.submit();
  expect((await find()).sharePeopleNames!.map(({ id }) => id)).toEqual([3, 4, 5].map(userIdOf));
});
