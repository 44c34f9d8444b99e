import { AppState } from 'react-native';
import { AppStore } from '../AppStore';
import { StorageHelper } from '../session/StorageHelper';
import { oneAtATime } from '../utils/oneAtATime';
import { syncImmediate } from './hotUpdates';
import { updater } from './updater';
import { versionHistory } from './versionHistory';

const SLOTS = [10, 14, 24 + 10];

let timer: ReturnType<typeof setTimeout> | undefined;

/** The next 10:00 or 14:00 by the phone's clock. */
function nextSlot(now: Date) {
  const slots = SLOTS.map((hour) => new Date(now.getFullYear(), now.getMonth(), now.getDate(), hour));
  return slots.find((slot) => now < slot)!;
}

export function scheduleNextCheck() {
  clearTimeout(timer);
  const now = new Date();
  timer = setTimeout(runUpdateCheck, nextSlot(now).getTime() - now.getTime());
}

/** Adds an entry for every new version that this phone runs, with its release notes. The platform takes it only from somebody logged in. */
export const saveVersionHistory = oneAtATime(async () => {
  const { version } = DeviceInfo;
  const record = updater.getInfoValue();
  // Both are read before anything else, because the running update check may replace the notes with those of the next version.
  const known = await StorageHelper.getMany<{ version: string; versionInfo: string }>(['version', 'versionInfo']);
  if (!record || known.version === version || !(await StorageHelper.get('loginInfo'))) return;
  const notes = known.versionInfo || record.releaseInfo || '';
  await versionHistory.save({ updateDate: new Date(), version, updateDetail: notes ? notes.split('#').filter(Boolean) : [''] });
  await StorageHelper.set('version', version);
});

/** Looks for a newer native app. Only if there is none, looks for a hot update. */
export async function runUpdateCheck() {
  try {
    const isNewer = await updater.checkVersion();
    saveVersionHistory().catch(() => {});
    if (isNewer) {
      AppStore.showNativeAppUpdateDialog();
      await StorageHelper.set('versionInfo', updater.getInfoValue()?.releaseInfo ?? '');
      return;
    }
    scheduleNextCheck();
  } catch {
    // The hot update is tried even if this check fails.
  }
  void syncImmediate();
}

let returns: ReturnType<typeof AppState.addEventListener> | undefined;

/** Each new window that Android makes for the app calls it. */
export default function startUpdateCheck() {
  void runUpdateCheck();
  returns ??= AppState.addEventListener('change', (state) => {
    if (state === 'active') void runUpdateCheck();
  });
}
