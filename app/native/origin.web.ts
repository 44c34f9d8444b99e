import { currentSettings } from './currentSettings';

/** In a browser the app uses the server that it was loaded from. */
export const origin = currentSettings.SERVER || globalThis.location?.origin || 'http://localhost';
