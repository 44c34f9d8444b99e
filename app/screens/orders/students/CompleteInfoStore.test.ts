import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { CompleteInfoStore } from './CompleteInfoStore';

const mockNavigate = jest.fn();
jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ navigate: mockNavigate }) }));

test('an order begins with the grade as it is now, or else as the list of students had it', async () => {
  const { world, signIn } = connectSandbox();
  await signIn(1, 't1-o-2');
  const { id, name } = world.school.students.find(({ orgId, grade }) => orgId === 't1-o-2' && grade !== '高一')!;
  const store = new CompleteInfoStore({ id, name, gender: 1, grade: '高一' });
  await store.initData();
  await store.onConfirm();
  control(world).failures.push({ path: 'my/student', status: 500, body: {}, times: 1 });
  await store.onConfirm();
  const [now, before] = mockNavigate.mock.calls.map(([, { grade }]) => grade);
  expect(before).toBeDefined();
  expect(now).not.toBe(before);
});
