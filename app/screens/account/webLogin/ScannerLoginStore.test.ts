import { goBack, navigate } from '../../../navigation/NavigationService';
import { socket } from '../../../services/http/Socket';
import { type Notice, setNotice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import type { ConfirmationReply } from './messages';
import { ScannerLoginStore } from './ScannerLoginStore';

jest.mock('../../../navigation/NavigationService', () => {
  const navigate = jest.fn();
  const moves = { navigate, endAt: navigate, goBack: jest.fn() };
  return { ...moves, screenInFront: () => moves };
});

let shown: string[];
let sent: object[];
let answer: (reply: ConfirmationReply) => void;
let store: ScannerLoginStore;

beforeEach(async () => {
  jest.useFakeTimers();
  shown = [];
  sent = [];
  setNotice({ text: (message) => void shown.push(message) } as Notice);
  jest.spyOn(StorageHelper, 'get').mockResolvedValue({ token: 'T' });
  jest.spyOn(socket, 'init').mockResolvedValue(undefined as never);
  jest.spyOn(socket, 'addEventListen').mockImplementation((_event, listener) => void (answer = listener));
  jest.spyOn(socket, 'emit').mockImplementation((_event, payload) => void sent.push(payload as object));
  globalThis.userInfo = { userId: 'u1', name: '王静', phone: '', status: 2 };
  store = new ScannerLoginStore('code');
  await store.init();
});

afterEach(() => {
  store.close();
  jest.useRealTimers();
});

test.each([
  ['the platform does not answer a confirmation', () => store.login(), 20_000],
  ['nothing was decided while the code was good', () => {}, 120_000],
])('the code counts as invalid when %s', (_title, act, milliseconds) => {
  act();
  jest.advanceTimersByTime(milliseconds - 1);
  expect(store.failMode).toBe(false);
  jest.advanceTimersByTime(1);
  expect(store.failMode).toBe(true);
});

test('an answer that comes late is still the answer', () => {
  store.login();
  jest.advanceTimersByTime(20_000);
  answer({ loginSucceed: true });
  expect(shown).toEqual(['登录成功']);
  expect(navigate).toHaveBeenCalledWith('ChatHomeScreen');
});

test('a login that the platform refuses leads back to the scanner', () => {
  store.login();
  answer({ loginSucceed: false });
  expect(shown).toEqual(['登录失败']);
  expect(goBack).toHaveBeenCalled();
});

test('leaving refuses nothing', () => {
  store.close();
  expect(sent).toEqual([{ uid: 'code', userId: 'u1' }]);
});
