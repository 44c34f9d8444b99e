import { requireOptionalNativeModule } from 'expo';
import { Linking } from 'react-native';

interface CallBridge {
  call(phone: string): void;
  /** Resolves when the call is over: times in seconds on iPhones, in milliseconds on Android. */
  passCallTime(): Promise<{ startTime: number | string; endTime: number | string; callTime: number | string; phoneNumber: string }>;
}

/** Hears from the phone when a call was made; part of the shells that we ship. */
const bridge = requireOptionalNativeModule<CallBridge>('RNCallBridgeModule');

/** Calls with the phone's own dialler. Without the module nobody learns whether there was a call. */
export async function callLocally(phone: string) {
  if (!bridge) return void (await Linking.openURL(`tel:${phone}`));
  bridge.call(phone);
  return bridge.passCallTime();
}
