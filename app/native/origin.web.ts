import { scriptSettings } from './scriptSettings';

/** In a browser the app uses the server that it was loaded from. */
export const origin = (globalThis.installedApp ?? scriptSettings).SERVER || globalThis.location?.origin || 'http://localhost';
