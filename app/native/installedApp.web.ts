import { scriptSettings } from './scriptSettings';

/** The script that the page came with is what is installed here; an update runs in the same page after it. */
export const installedApp = (globalThis.installedApp ??= scriptSettings);
