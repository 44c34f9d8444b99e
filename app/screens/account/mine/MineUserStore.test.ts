import { connectSandbox } from '../../../../sandbox/inProcess';
import { StorageHelper } from '../../../services/StorageHelper';
import { MineApi } from './api';
import { MineUserStore } from './MineUserStore';

let sandbox: ReturnType<typeof connectSandbox>;

const signIn = (person: number) => StorageHelper.set('loginInfo', sandbox.signIn(person));

beforeEach(async () => {
  sandbox = connectSandbox();
  MineUserStore.clear();
  await signIn(1);
});

test('edits made quickly one after another all last', async () => {
  const [user] = sandbox.world.school.people;
  void MineUserStore.fetchData();
  await Promise.all([MineUserStore.save({ name: '王小静' }), MineUserStore.save({ gender: 1 })]);
  expect(user).toMatchObject({ name: '王小静', gender: 1 });
  expect(MineUserStore.userData).toMatchObject({ name: '王小静', gender: 1 });
});

test('a change waits for no reading, and a reading from before it is not shown', async () => {
  await MineUserStore.fetchData();
  const { answerRequest } = globalThis;
  let answer = () => {};
  globalThis.answerRequest = async (config) => {
    const reply = await answerRequest(config);
    if (config.method === 'get') await new Promise<void>((resolve) => (answer = resolve));
    return reply;
  };
  const slow = MineUserStore.fetchData();
  await MineUserStore.save({ name: '王小静' });
  globalThis.answerRequest = answerRequest;
  answer();
  await slow;
  expect(MineUserStore.userData.name).toBe('王小静');
});

test('an emptied e-mail address is gone from the server, and comes back with no other edit', async () => {
  const user = sandbox.world.school.people[0];
  user.email = 'wang@school.example';
  await MineUserStore.fetchData();
  await MineUserStore.save({ email: '' }, MineApi.clearEmail);
  expect(user.email).toBe('');
  await MineUserStore.save({ name: '王小静' });
  expect(user).toMatchObject({ name: '王小静', email: '' });
});

test('a reply that comes after the next login shows nobody the record of another', async () => {
  const late = MineUserStore.fetchData();
  MineUserStore.clear();
  await signIn(2);
  await late;
  expect(MineUserStore.record).toBeUndefined();
  await MineUserStore.fetchData();
  expect(MineUserStore.userData.name).toBe('李明');
});
