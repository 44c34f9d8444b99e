export interface UpdateMetadata {
  label: string;
  description: string;
}

export enum SyncStatus {
  UP_TO_DATE,
  UPDATE_INSTALLED,
  UPDATE_IGNORED,
  UNKNOWN_ERROR,
  SYNC_IN_PROGRESS,
  CHECKING_FOR_UPDATE,
  AWAITING_USER_ACTION,
  DOWNLOADING_PACKAGE,
  INSTALLING_UPDATE,
}

interface Platform {
  /** Looks for a newer update. The returned function downloads and keeps it. */
  find(deploymentKey: string | undefined): Promise<(() => Promise<void>) | undefined>;
  /** `running` is the current update, `pending` the one that waits for a restart. */
  running(): UpdateMetadata | undefined;
  pending(): UpdateMetadata | undefined;
  /** Deletes the downloaded updates. */
  clear(): Promise<void>;
  restart(): void;
}

/** Downloads newer script bundles. A new one starts at once, or as soon as restarts are allowed. */
export function createHotUpdate({ find, running, pending, clear, restart }: Platform) {
  let syncing = false;
  let restartAllowed = true;
  let restartWaits = false;

  async function update(deploymentKey: string | undefined, onStatus: (status: SyncStatus) => void) {
    onStatus(SyncStatus.CHECKING_FOR_UPDATE);
    const download = await find(deploymentKey);
    if (!download) return onStatus(SyncStatus.UP_TO_DATE);
    onStatus(SyncStatus.DOWNLOADING_PACKAGE);
    await download();
    onStatus(SyncStatus.INSTALLING_UPDATE);
    onStatus(SyncStatus.UPDATE_INSTALLED);
    if (restartAllowed) restart();
    else restartWaits = true;
  }

  return {
    async sync(deploymentKey: string | undefined, onStatus: (status: SyncStatus) => void) {
      if (syncing) return onStatus(SyncStatus.SYNC_IN_PROGRESS);
      syncing = true;
      try {
        await update(deploymentKey, onStatus);
      } catch (error) {
        onStatus(SyncStatus.UNKNOWN_ERROR);
        throw error;
      } finally {
        syncing = false;
      }
    },

    disallowRestart() {
      restartAllowed = false;
    },

    allowRestart() {
      restartAllowed = true;
      if (restartWaits) restart();
    },

    running,
    pending,
    clear,
    restart,
  };
}
