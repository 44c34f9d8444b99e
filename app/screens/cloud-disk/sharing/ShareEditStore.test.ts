import { connectSandbox } from '../../../../sandbox/inProcess';
import { userIdOf } from '../../../../sandbox/school/people';
import { CloudDiskApi } from '../api';
import { ShareEditStore } from './ShareEditStore';

jest.mock('../operations/CloudDiskFileActions', () => ({ succeed: jest.fn() }));

const find = async () => (await CloudDiskApi.SearchFile({ name: '周例会纪要' }, 1, 10)).data[0];

const shareWith = async (...people: number[]) =>
  CloudDiskApi.SharedUpdate({ ...(await find()), deptGroup: [], userGroup: people.map(userIdOf) });

test.each([
  ['whoever was added to a share on another phone keeps it, and whoever was removed there does not come back', [3, 4], [3, 4, 5]],
  ['a reply that names no receivers takes nobody out', undefined, [2, 3, 5]],
])('%s', async (_, meanwhile, expected) => {
  await connectSandbox().signIn(1, 't1-o');
  await shareWith(2, 3);
  const store = new ShareEditStore({ item: await find(), editShared: true });
  if (meanwhile) await shareWith(...meanwhile);
  else
    jest.spyOn(CloudDiskApi, 'ShareListSearch').mockResolvedValue({ data: [{ ...(await find()), sharePeopleNames: undefined }], total: 1 });
  const { userId } = store.filterParams;
  store.form.bindField('userId', { initialValue: [...userId, { userId: userIdOf(5), name: '' }], rules: [] });
  store.form.bindField('departmentIdList', { initialValue: [], rules: [] });
  await store.submit();
  expect((await find()).sharePeopleNames!.map(({ id }) => id)).toEqual(expected.map(userIdOf));
});

test('an untouched form empties no share whose receivers are unknown', async () => {
  await connectSandbox().signIn(1, 't1-o');
  await shareWith(2, 3);
  const unnamed = { ...(await find()), sharePeopleNames: undefined };
  jest.spyOn(CloudDiskApi, 'ShareListSearch').mockResolvedValue({ data: [unnamed], total: 1 });
  const store = new ShareEditStore({ item: unnamed, editShared: true });
  for (const field of ['userId', 'departmentIdList']) store.form.bindField(field, { initialValue: [], rules: [] });
  await store.submit();
  expect((await find()).sharePeopleNames!.map(({ id }) => id)).toEqual([2, 3].map(userIdOf));
});
