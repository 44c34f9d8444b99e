import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';

interface CallBridge {
  call(phone: string): void;
  /** Resolves when the call is over. Times are in seconds on iPhones and in milliseconds on Android. */
  passCallTime(): Promise<{ startTime: number | string; endTime: number | string; callTime: number | string; phoneNumber: string }>;
}

/** Reports the calls made with the phone's own dialler. Part of the native apps that we ship. */
const bridge = requireOptionalNativeModule<CallBridge>('RNCallBridgeModule');

/** Calls with the phone's own dialler. Without the module the app doesn't learn whether the call was made. */
export async function callLocally(phone: string) {
  if (!bridge) return void (await Linking.openURL(`tel:${phone}`));
  bridge.call(phone);
  return bridge.passCallTime();
}
