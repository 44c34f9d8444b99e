import io from 'socket.io-client';
import { sipModule as seat } from './sipModule.web';

jest.mock('socket.io-client', () => jest.fn());

/** The centre at the other end of a slow line: it confirms when the test says so. */
const heard: Record<string, (told?: unknown) => void> = {};
const confirmations: (() => void)[] = [];
const line = {
  connected: true,
  on: (event: string, handler: () => void) => (heard[event] = handler),
  off: jest.fn(),
  close: jest.fn(),
  emit: (event: string, confirm: () => void) => event === 'hang-up' && confirmations.push(confirm),
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a call that begins to ring while it is hung up is over before the next one can begin', async () => {
  jest.mocked(io).mockReturnValue(line as never);
  const told: unknown[] = [];
  seat.addListener('onCallRing', (call) => told.push(call));
  seat.addListener('onCallEnd', () => told.push('end'));
  const signedIn = seat.registerSip('account', 'password', 'server', '80');
  heard.connect();
  await signedIn;

  seat.callout('13900139000');
  await seat.hangUp();
  expect(seat.isBusy).toBe(true);
  heard.ringing('first');
  confirmations[0]();
  expect(told).toEqual(['first', 'end']);
  expect(seat.isBusy).toBe(false);

  // The other side hangs up at the same moment: the late confirmation does not end the call after that.
  seat.callout('13900139001');
  await seat.hangUp();
  heard.ended();
  seat.callout('13900139002');
  confirmations[1]();
  expect(seat.isBusy).toBe(true);

  // Nothing is confirmed on a dead line.
  await seat.hangUp();
  jest.runAllTimers();
  expect(seat.isBusy).toBe(false);
});
