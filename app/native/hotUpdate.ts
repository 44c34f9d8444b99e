import * as Updates from 'expo-updates';
import { createHotUpdate, type UpdateMetadata } from './hotUpdateClient';

const metadataOf = (manifest?: object) => (manifest as { metadata?: UpdateMetadata } | undefined)?.metadata;

let waiting: UpdateMetadata | undefined;

/** The phone's update client. It runs only updates signed with the key whose certificate app.json names. */
export const hotUpdate = createHotUpdate({
  async find(deploymentKey) {
    if (!Updates.isEnabled) return undefined;
    Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey || 'none' });
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    // Withdrawn updates are fetched like new ones: after the next restart the app runs the script that it was installed with.
    if (!isAvailable && !isRollBackToEmbedded) return undefined;
    return async () => {
      waiting = metadataOf((await Updates.fetchUpdateAsync()).manifest);
    };
  },
  running: () => (Updates.isEmbeddedLaunch ? undefined : metadataOf(Updates.manifest)),
  pending: () => waiting,
  /** The client deletes old updates by itself. */
  clear: async () => {},
  restart: () => void Updates.reloadAsync(),
});
