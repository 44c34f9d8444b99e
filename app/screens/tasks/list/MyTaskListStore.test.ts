import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { MyTaskListStore } from './MyTaskListStore';

const { world, signIn } = connectSandbox();

beforeEach(() => signIn(1, 't1-o'));

const open = async (params = {}) => {
  const store = new MyTaskListStore(params);
  await store.initIterator();
  return store;
};

test.each([
  ['the role of the latest task', {}, '培训讲师'],
  ['the role of the notice that opened it', { roleId: 't1-教研组长', routeFromMessage: true }, '教研组长'],
  ['the first role when the notice knows none of them', { roleId: 't1-保安', routeFromMessage: true }, '校长'],
])('the list begins with %s', async (_, params, name) => {
  const store = await open(params);
  expect([store.selectRole.name, store.roles.length]).toEqual([name, 3]);
});

test('a role that was chosen stays when the list is pulled down, and gives way only to one whose tasks have come', async () => {
  const store = await open();
  await store.onChangeRole('t1-校长');
  expect([store.selectRole.name, store.total]).toEqual(['校长', 25]);
  await store.onRefresh();
  expect(store.selectRole.name).toBe('校长');

  control(world).failures.push({ path: 'user-list', status: 400, body: { code: 1, message: '请稍后再试' }, times: 1 });
  await store.onChangeRole('t1-培训讲师');
  expect([store.selectRole.name, store.total]).toEqual(['校长', 25]);
  await store.onRefresh();
  expect([store.selectRole.name, store.pageData[0].roleName]).toEqual(['校长', '校长']);
});

test('without the latest task the list begins with the first role', async () => {
  control(world).failures.push({ path: 'grow-user-task/latest', status: 500, body: {}, times: 1 });
  expect(await open()).toMatchObject({ selectRole: { name: '校长' }, total: 25 });
});

test('whoever has no role has no tasks, and whoever never had a task still has a role', async () => {
  await signIn(24, 't1-o');
  expect(await open()).toMatchObject({ hasNoRole: true, total: 0, isMissing: false });
  await signIn(23, 't1-o');
  expect(await open()).toMatchObject({ hasNoRole: false, total: 0, selectRole: { name: '财务' } });
});
