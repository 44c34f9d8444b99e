import { scriptSettings } from './scriptSettings';

/** An installed app keeps its settings, whatever script a hot update brings. */
export const currentSettings = globalThis.installedApp ?? scriptSettings;
