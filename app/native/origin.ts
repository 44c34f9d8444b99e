import { currentSettings } from './currentSettings';

/** The address of the platform's servers. */
export const origin = currentSettings.SERVER || 'http://localhost:4000';
