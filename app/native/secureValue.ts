import * as SecureStore from 'expo-secure-store';
import { untilTheEnd } from './unstored';

const kept = untilTheEnd();

/** The phone's encrypted storage. On a full phone, too, the user stays logged in until the app ends. */
export const secureValue = {
  get: (key: string) => kept.read(key, () => SecureStore.getItemAsync(key)),
  set: (key: string, text: string) => kept.write({ [key]: text }, () => SecureStore.setItemAsync(key, text)),
  delete: (key: string) => kept.write({ [key]: null }, () => SecureStore.deleteItemAsync(key)),
};
