import { scriptSettings } from './scriptSettings';

/** Where the platform's servers stand; one setting of the build. */
export const origin = (globalThis.installedApp ?? scriptSettings).SERVER || 'http://localhost:4000';
