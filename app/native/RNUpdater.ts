import { startActivityAsync } from 'expo-intent-launcher';
import { DeviceInfo } from './deviceInfo';

export const RNUpdater = {
  /** Android asks the person first, and then removes the installed app. */
  deletePackage: () => void startActivityAsync('android.intent.action.DELETE', { data: `package:${DeviceInfo.bundleId}` }),
};
