import { scriptSettings } from './scriptSettings';

/**
 * In a browser the page's original script counts as the installed app. An update runs after it in the same page and finds its settings
 * here.
 */
export const installedApp = (globalThis.installedApp ??= scriptSettings);
