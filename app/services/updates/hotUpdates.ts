import { hotUpdate } from '../../native/hotUpdate';
import { SyncStatus } from '../../native/hotUpdateClient';
import { AppStore } from '../AppStore';
import { deploymentKeys } from '../settings';

const LINES: Record<SyncStatus, string> = {
  [SyncStatus.UP_TO_DATE]: '已更新',
  [SyncStatus.INSTALLING_UPDATE]: '更新已下载',
  [SyncStatus.UPDATE_IGNORED]: '更新被忽略',
  [SyncStatus.UNKNOWN_ERROR]: '未知错误',
  [SyncStatus.SYNC_IN_PROGRESS]: '正在同步',
  [SyncStatus.CHECKING_FOR_UPDATE]: '检查更新',
  [SyncStatus.AWAITING_USER_ACTION]: '等待用户操作',
  [SyncStatus.DOWNLOADING_PACKAGE]: '下载更新中...',
  [SyncStatus.UPDATE_INSTALLED]: '应用更新',
};

export const getDeploymentKey = async () => deploymentKeys[ios ? 'ios' : 'android'][BuildType];

const MAX_DESCRIPTION = 30;

/** The update that the app runs, with a description that fits into a row. */
export function runningUpdate() {
  const { label, description = '' } = hotUpdate.running() ?? {};
  return label === undefined
    ? undefined
    : { label, description: description.length > MAX_DESCRIPTION ? `${description.slice(0, MAX_DESCRIPTION)}...` : description };
}

/** Logs each state. When an update is installed, the app asks the user before it restarts. */
export function logSyncStatus(status: SyncStatus) {
  console.log('[CodePush]', LINES[status]);
  if (status === SyncStatus.INSTALLING_UPDATE) hotUpdate.disallowRestart();
  if (status === SyncStatus.UPDATE_INSTALLED) AppStore.setCodePushUpdate(true);
}

/** Looks for an update. Failures are only logged, because the next check tries again. */
export async function syncImmediate() {
  try {
    await hotUpdate.sync(await getDeploymentKey(), logSyncStatus);
  } catch (error) {
    console.log('[CodePush]', error);
  }
}
