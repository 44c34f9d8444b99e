/** @jest-environment ./sandbox/connectedEnvironment.ts */
import { when } from 'mobx';
import { startMessaging } from '../../../sandbox/messaging/testPhone';
import { MsgType } from '../../im/constants';
import * as files from '../../native/sendForm';
import { ChatSessionStore } from '../../stores/ChatSessionStore';
import { IMStore } from '../../stores/IMStore';
import { SessionService } from './SessionService';

const [WANG, LI, COLLEAGUE] = ['u0030', 'u0029', 'u0028'];

let phone: Awaited<ReturnType<typeof startMessaging>>;

const until = (condition: () => unknown) => when(() => Boolean(condition()), { timeout: 8000 });
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

function logIn(userId: string) {
  globalThis.userInfo = { userId, name: userId } as typeof userInfo;
  velkuIM.init();
  return IMStore.init();
}

beforeAll(async () => (phone = await startMessaging()));
afterEach(() => SessionService.forget());
afterAll(() => phone.close());

test('whoever logs in while the start of the last person has no answer has their messages all the same', async () => {
  const group = phone.people.group({ members: [LI, COLLEAGUE] });
  phone.people.say(group, COLLEAGUE, '早');
  phone.people.fallSilent(WANG, 4000);
  void logIn(WANG);
  await pause(2500);
  await SessionService.forget();
  void logIn(LI);
  await until(() => IMStore.conversationList.some(({ id }) => id === group.id));
  expect(velkuIM.IMClient).toMatchObject({ id: LI });
  await pause(2000);
  expect([phone.people.connections(WANG), phone.people.connections(LI)]).toEqual([0, 1]);
});

test('a photo that is uploaded when its sender logs out is nowhere in the next login, and goes on in their own', async () => {
  const group = phone.people.group({ members: [WANG, LI, COLLEAGUE] });
  const photos = () => group.messages.filter(({ data }) => JSON.parse(data)._lctype === MsgType.IMAGE);
  await logIn(WANG);
  let upload = () => {};
  const uploaded = new Promise<void>((resolve) => (upload = resolve));
  jest.spyOn(files, 'sendForm').mockImplementation(() => uploaded.then(() => ({ status: 200, body: '{}' })));
  const chat = new ChatSessionStore(await phone.open(group));
  chat.start();
  void chat.sendMessage('image', { uri: 'blob:photo', size: 1, width: 1, height: 1 }, false);
  await until(() => chat.msg.length);
  chat.endUnseen();
  await SessionService.forget();

  await logIn(LI);
  const theirs = new ChatSessionStore(await phone.open(group));
  theirs.start();
  const links = jest.spyOn(globalThis, 'WebSocket');
  upload();
  await pause(1500);
  expect([theirs.msg, photos(), links.mock.calls]).toEqual([[], [], []]);
  links.mockRestore();
  theirs.endUnseen();
  await SessionService.forget();

  await logIn(WANG);
  for (let tries = 40; tries && !photos().length; tries--) await pause(100);
  expect(photos()).toEqual([expect.objectContaining({ from: WANG })]);
});
