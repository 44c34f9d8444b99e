import { scriptSettings } from './scriptSettings';

/** In a browser the app talks to the server that it came from. */
export const origin = (globalThis.installedApp ?? scriptSettings).SERVER || globalThis.location?.origin || 'http://localhost';
