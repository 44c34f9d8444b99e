import { openSocket } from './openSocket';

class Silent extends EventTarget {
  onopen?: () => void;
  onclose?: (reason: unknown) => void;
  close = jest.fn();
}

const open = () => new (openSocket as any)('wss://messages') as Silent;

beforeEach(() => {
  jest.useFakeTimers();
  globalThis.WebSocket = Silent as any;
});

test('a socket that nobody answers fails, and is closed where it opens too late', () => {
  const socket = open();
  const onClose = (socket.onclose = jest.fn());
  jest.advanceTimersByTime(9000);
  expect(onClose).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(onClose).toHaveBeenCalledWith(expect.any(Error));
  socket.close.mockClear();
  socket.onopen!();
  expect(socket.close).toHaveBeenCalled();
});

test('one that has opened stays', () => {
  const socket = open();
  socket.dispatchEvent(new Event('open'));
  jest.advanceTimersByTime(60_000);
  expect(socket.close).not.toHaveBeenCalled();
});
