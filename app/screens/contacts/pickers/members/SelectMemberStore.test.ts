import { connectSandbox } from '../../../../../sandbox/inProcess';
import { SelectMemberStore } from './SelectMemberStore';

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

const tap = (name: string) => (store: SelectMemberStore) => store.toggle(store.shown.find((member) => member.name === name)!);
const search = (text: string) => (store: SelectMemberStore) => store.onSubmit(text);
const clear = (store: SelectMemberStore) => store.onChange();
const all = (store: SelectMemberStore) => store.toggleAll();

test.each([
  ['one of several', true, [tap('李明'), tap('刘洋'), tap('李明')], '刘洋'],
  ['people whom a search hides', true, [tap('李明'), search('刘洋'), tap('刘洋')], '李明,刘洋'],
  ['whoever a search left', true, [tap('李明'), tap('刘洋'), search('13800138002'), tap('李明'), clear], '刘洋'],
  ['everybody found, and back', true, [tap('李明'), search('刘'), all, search('杨'), all, all], '李明,刘洋'],
  ['only the last one', false, [tap('李明'), tap('刘洋')], '刘洋'],
  ['nobody', false, [tap('李明'), tap('李明')], undefined],
])('hands back %s', async (_, multiple, steps, names) => {
  const callback = jest.fn();
  const store = new SelectMemberStore({ multiple, callback });
  await store.initData();
  for (const step of steps) step(store);
  store.confirm();
  expect(callback.mock.lastCall[1]).toBe(names);
  expect(callback.mock.lastCall[0]).toHaveLength(names?.split(',').length ?? 0);
});

test('whoever was chosen at another campus stays until dropped', async () => {
  const callback = jest.fn();
  const store = new SelectMemberStore({ multiple: true, callback, value: [{ userId: 't2-u-1', name: '周宁', avatar: '' }] });
  await store.initData();
  tap('李明')(store);
  store.confirm();
  expect(callback.mock.lastCall[1]).toBe('李明,周宁');
  tap('周宁')(store);
  store.confirm();
  expect(callback.mock.lastCall[1]).toBe('李明');
});
