import * as SecureStore from 'expo-secure-store';

/** The phone's encrypted storage. */
export const secureValue = {
  get: (key: string) => SecureStore.getItemAsync(key),
  set: (key: string, text: string) => SecureStore.setItemAsync(key, text),
  delete: (key: string) => SecureStore.deleteItemAsync(key),
};
