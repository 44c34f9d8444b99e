import axios from 'axios';
import { webcrypto } from 'node:crypto';

/** What a browser has and the simulated one lacks. */
window.matchMedia ??= (query: string) =>
  ({ matches: false, media: query, addListener() {}, removeListener() {} }) as unknown as MediaQueryList;
Object.defineProperty(globalThis, 'crypto', { value: webcrypto });
process.env.EXPO_PUBLIC_BUILD_TYPE = 'releasestaging';

// The clients copy this setting when they are made, which is before a test can connect its sandbox.
axios.defaults.adapter = (config) => answerRequest(config);

require('../app/globals');
