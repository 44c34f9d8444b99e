import AsyncStorage from '@react-native-async-storage/async-storage';
import { untilTheEnd } from './unstored';

const kept = untilTheEnd();

const nothing = (keys: string[]) => Object.fromEntries(keys.map((key) => [key, null]));

/** The phone's unencrypted key-value storage. Keys and values are texts. Writing always succeeds; on a full phone it lasts until the app ends. */
export const keyValue = {
  get: (key: string) => kept.read(key, () => AsyncStorage.getItem(key)),
  set: (key: string, text: string) => kept.write({ [key]: text }, () => AsyncStorage.setItem(key, text)),
  getMany: async (keys: string[]) => kept.over(Object.fromEntries(await AsyncStorage.multiGet(keys))),
  setMany: (entries: Record<string, string>) => kept.write(entries, () => AsyncStorage.multiSet(Object.entries(entries))),
  deleteMany: (keys: string[]) => kept.write(nothing(keys), () => AsyncStorage.multiRemove(keys)),
  async clear() {
    kept.clear();
    await AsyncStorage.clear();
  },
};
