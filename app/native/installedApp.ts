import { requireOptionalNativeModule } from 'expo';
import { scriptSettings } from './scriptSettings';

const { manifest } = requireOptionalNativeModule<{ manifest?: string | object }>('ExponentConstants') ?? {};
const config = typeof manifest === 'string' ? JSON.parse(manifest) : manifest;

/**
 * The settings of the installed app win over those of the running script. A hot update may have been exported without them: it would turn a
 * release into a test build, which deletes all data and uses another server.
 */
export const installedApp = (globalThis.installedApp = { ...scriptSettings, ...config?.extra } as typeof scriptSettings);
