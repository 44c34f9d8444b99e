import { webcrypto } from 'node:crypto';
import { setImmediate } from 'node:timers';
import { TextDecoder, TextEncoder } from 'node:util';
import axios from 'axios';

/** Adds what the app and the sandbox need and the simulated browser lacks. */
window.matchMedia ??= (query: string) =>
  ({ matches: false, media: query, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
Object.assign(globalThis, { TextDecoder, TextEncoder, setImmediate });
process.env.EXPO_PUBLIC_BUILD_TYPE = 'releasestaging';
// Nothing draws toasts in tests, so nobody waits until they have closed.
jest.mock('../app/ui/loading/loading', () => ({
  showLoading: () => () => {},
  showLoadingLate: () => () => {},
  showSuccess: jest.fn(async () => {}),
}));
// Tests may take longer on a busy machine.
jest.setTimeout(20_000);

// The HTTP clients copy this setting when they are created, before a test can connect its sandbox.
axios.defaults.adapter = (config) => answerRequest(config);

require('../app/globals');

// Tests read what the user was told: `expect(notice.text).toHaveBeenCalledWith(…)`.
const { setNotice } = require('../app/services/notices/notice') as typeof import('../app/services/notices/notice');
setNotice({ text: jest.fn(), fail: jest.fn(), loading: () => () => {}, alert: jest.fn() });

// The simulated browser lacks this function.
globalThis.requestIdleCallback = (work) => Number(setTimeout(work, 0, { didTimeout: false, timeRemaining: () => 50 }));
