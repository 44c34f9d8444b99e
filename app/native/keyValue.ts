import AsyncStorage from '@react-native-async-storage/async-storage';

/** The phone's unencrypted key-value storage. Keys and values are texts. */
export const keyValue = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, text: string) => AsyncStorage.setItem(key, text),
  getMany: async (keys: string[]) => Object.fromEntries(await AsyncStorage.multiGet(keys)) as Record<string, string | null>,
  setMany: (entries: Record<string, string>) => AsyncStorage.multiSet(Object.entries(entries)),
  deleteMany: (keys: string[]) => AsyncStorage.multiRemove(keys),
  clear: () => AsyncStorage.clear(),
};
