import { requireOptionalNativeModule } from 'expo';
import { scriptSettings } from './scriptSettings';

const { manifest } = requireOptionalNativeModule<{ manifest?: string | object }>('ExponentConstants') ?? {};
const config = typeof manifest === 'string' ? JSON.parse(manifest) : manifest;

/**
 * A hot update can have been exported without these settings: its own would turn a release into a test build, which starts from
 * nothing and talks to another server.
 */
export const installedApp = (globalThis.installedApp = { ...scriptSettings, ...config?.extra } as typeof scriptSettings);
