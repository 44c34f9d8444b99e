import { scriptSettings } from './scriptSettings';

/** The address of the platform's servers, a setting of the build. */
export const origin = (globalThis.installedApp ?? scriptSettings).SERVER || 'http://localhost:4000';
