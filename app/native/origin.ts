import { installedApp } from './installedApp';

/** Where the platform's servers stand; one setting of the build. */
export const origin = installedApp.SERVER || 'http://localhost:4000';
