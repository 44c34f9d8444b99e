import { EventEmitter } from 'node:events';
import io from 'socket.io-client';
import { type Notice, setNotice } from '../notices/notice';
import { Socket } from './Socket';

jest.mock('socket.io-client', () => jest.fn());

let shown: string[];
let connection: EventEmitter;
const socket = new Socket();
const options = { url: 'http://school.example/qrcode/login', path: '/v1/api/ws', query: { token: 'mine' } };

beforeEach(() => {
  shown = [];
  const loading = (text = '') => {
    shown.push(text);
    return () => void (shown = shown.filter((other) => other !== text));
  };
  setNotice({ loading } as Notice);
  connection = Object.assign(new EventEmitter(), { close: jest.fn() });
  (io as unknown as jest.Mock).mockReturnValue(connection);
});

test('"连接中..." shows until the first attempt is over, and never again', async () => {
  const connected = socket.init(options);
  expect(shown).toEqual(['连接中...']);
  connection.emit('connect');
  expect(await connected).toBe(connection);
  expect(shown).toEqual([]);
  connection.emit('connect');
  expect(shown).toEqual([]);
});

test.each([
  ['connect_error', new Error('websocket error'), 'websocket error'],
  ['connect_error', 'timeout', 'timeout'],
])('a first attempt that fails rejects with its reason', async (event, error, reason) => {
  const connected = socket.init(options);
  connection.emit(event, error);
  await expect(connected).rejects.toThrow(reason);
  expect(shown).toEqual([]);
});

test('what the platform has no value for is left out of its messages', () => {
  void socket.init(options);
  const listener = jest.fn();
  socket.on('QRCODE_LOGIN_CONFIRM', listener);
  connection.emit('QRCODE_LOGIN_CONFIRM', { invalid: true, loginSucceed: null });
  expect(listener.mock.calls).toStrictEqual([[{ invalid: true }]]);
});

test('removing the connection while it connects takes the toast away', () => {
  void socket.init(options);
  socket.remove();
  expect(shown).toEqual([]);
  expect(socket.init({ ...options, url: '' })).toBeUndefined();
});
