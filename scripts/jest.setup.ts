import axios from 'axios';
import { webcrypto } from 'node:crypto';
import { setImmediate } from 'node:timers';
import { TextDecoder, TextEncoder } from 'node:util';

/** What the app and the sandbox expect, and the simulated browser lacks. */
window.matchMedia ??= (query: string) =>
  ({ matches: false, media: query, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
Object.assign(globalThis, { TextDecoder, TextEncoder, setImmediate });
process.env.EXPO_PUBLIC_BUILD_TYPE = 'releasestaging';
// A busy machine is no fault of the app.
jest.setTimeout(20_000);

// The clients copy this setting when they are made, which is before a test can connect its sandbox.
axios.defaults.adapter = (config) => answerRequest(config);

require('../app/globals');

// The simulated browser has none.
globalThis.requestIdleCallback = (work) => Number(setTimeout(work, 0, { didTimeout: false, timeRemaining: () => 50 }));
