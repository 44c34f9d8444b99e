import { connectSandbox } from '../../../../sandbox/inProcess';
import { MineApi } from './api';
import { MineUserStore } from './MineUserStore';

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  sandbox = connectSandbox();
  MineUserStore.clear();
  await sandbox.signIn(1);
});

test('edits made quickly one after another all last', async () => {
  const [user] = sandbox.world.school.people;
  void MineUserStore.fetchData();
  await Promise.all([MineUserStore.save({ name: '王小静' }), MineUserStore.save({ gender: 1 })]);
  expect(user).toMatchObject({ name: '王小静', gender: 1 });
  expect(MineUserStore.userData).toMatchObject({ name: '王小静', gender: 1 });
});

test('a change keeps what was changed on another phone, and a reading from before it is not shown', async () => {
  await MineUserStore.fetchData();
  sandbox.world.school.people[0].name = '王小静';
  const { answerRequest } = globalThis;
  let answer = () => {};
  globalThis.answerRequest = async (config) => {
    globalThis.answerRequest = answerRequest;
    const reply = await answerRequest(config);
    await new Promise<void>((resolve) => (answer = resolve));
    return reply;
  };
  const slow = MineUserStore.fetchData();
  await new Promise((resolve) => setTimeout(resolve));
  await MineUserStore.save({ gender: 1 });
  answer();
  await slow;
  expect(MineUserStore.userData).toMatchObject({ name: '王小静', gender: 1 });
  expect(sandbox.world.school.people[0]).toMatchObject({ name: '王小静', gender: 1 });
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
  await sandbox.signIn(2);
  await late;
  expect(MineUserStore.record).toBeUndefined();
  await MineUserStore.fetchData();
  expect(MineUserStore.userData.name).toBe('李明');
});
