import { installedApp } from './installedApp';

/** In a browser the app talks to the server that it came from. */
export const origin = installedApp.SERVER || globalThis.location?.origin || 'http://localhost';
