import { getAndroidId } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';

const KEY = 'deviceUniqueId';

/** On an iPhone the keychain keeps the id, so that it outlives a new installation. */
export function readUniqueId(): string {
  if (Platform.OS === 'android') return getAndroidId();
  const stored = SecureStore.getItem(KEY);
  if (stored) return stored;
  const created = randomUUID();
  SecureStore.setItem(KEY, created);
  return created;
}
