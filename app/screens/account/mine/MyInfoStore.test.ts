import { connectSandbox } from '../../../../sandbox/inProcess';
import * as files from '../../../native/sendForm';
import { setNotice } from '../../../services/notices/notice';
import { endLogin } from '../../../services/session/login';
import { MineUserStore } from './MineUserStore';
import { MyInfoStore } from './MyInfoStore';

const uploads: ((key: string) => void)[] = [];
const fail = jest.fn();

let sandbox: ReturnType<typeof connectSandbox>;

beforeEach(async () => {
  setNotice({ fail, text: () => {}, loading: () => () => {}, alert: () => {} });
  jest
    .spyOn(files, 'sendForm')
    .mockImplementation(() => new Promise((resolve) => uploads.push((key) => resolve({ status: 200, body: JSON.stringify({ key }) }))));
  sandbox = connectSandbox();
  await sandbox.signIn(1);
});

/** Each picture is chosen on a page of its own: the one before was left while it uploaded. */
async function choose() {
  const saved = new MyInfoStore().upLoadToQiniu('blob:picture');
  while (!uploads.length) await new Promise(setImmediate);
  return { saved, arrive: uploads.pop()! };
}

const pictureOf = (place: number) => sandbox.world.school.people[place - 1].avatar;

test('a picture that arrives after a newer one does not replace it', async () => {
  const [older, newer] = [await choose(), await choose()];
  newer.arrive('newer');
  await newer.saved;
  older.arrive('older');
  await older.saved;
  expect(pictureOf(1)).toMatch(/newer$/);
});

test('a picture that is still on its way at the log-out is nobody’s', async () => {
  const { saved, arrive } = await choose();
  endLogin();
  MineUserStore.clear();
  await sandbox.signIn(2);
  const before = pictureOf(2);
  arrive('late');
  await saved;
  expect([pictureOf(2), fail.mock.calls]).toEqual([before, []]);
});
