import { startActivityAsync } from 'expo-intent-launcher';
import { DeviceInfo } from './deviceInfo';

export const RNUpdater = {
  /** Android asks the user first and then removes the installed app. */
  deletePackage: () => void startActivityAsync('android.intent.action.DELETE', { data: `package:${DeviceInfo.bundleId}` }),
};
