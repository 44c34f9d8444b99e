import AsyncStorage from '@react-native-async-storage/async-storage';

/** The phone's plain key-value storage: keys and values are texts. */
export const keyValue = {
  get: (key: string) => AsyncStorage.getItem(key),
  set: (key: string, text: string) => AsyncStorage.setItem(key, text),
  getMany: async (keys: string[]) => Object.fromEntries(await AsyncStorage.multiGet(keys)) as Record<string, string | null>,
  setMany: (entries: Record<string, string>) => AsyncStorage.multiSet(Object.entries(entries)),
  deleteMany: (keys: string[]) => AsyncStorage.multiRemove(keys),
  clear: () => AsyncStorage.clear(),
};
