import { getAndroidId } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceUniqueId';

/** On iPhones the id is stored in the keychain, where it survives a reinstallation. */
export function readUniqueId(): string {
  if (Platform.OS === 'android') return getAndroidId();
  const stored = SecureStore.getItem(KEY);
  if (stored) return stored;
  const created = randomUUID();
  try {
    SecureStore.setItem(KEY, created);
  } catch {
    // The storage is full. The next start makes another id.
  }
  return created;
}
