import { keyValue } from '../../native/keyValue';
import { secureValue } from '../../native/secureValue';
import { JSONParse } from '../utils/data';

/** Kept in the phone's encrypted storage, where there is one. */
const SECRET_KEYS = ['loginInfo'];

const isSecret = (key: string) => secureValue !== undefined && SECRET_KEYS.includes(key);

const parse = (text: string | null) => (text ? JSONParse<any>(text, text) : text);

/** Earlier versions kept secrets in the plain storage. Those found there are moved. */
async function readSecret(key: string) {
  const plain = await keyValue.get(key);
  if (plain === null) return secureValue!.get(key);
  await secureValue!.set(key, plain);
  await keyValue.deleteMany([key]);
  return plain;
}

/** Stores values as JSON. A stored text that is no JSON is returned as it is. */
export class StorageHelper {
  static async get<T = any>(key: string): Promise<T | null> {
    return parse(isSecret(key) ? await readSecret(key) : await keyValue.get(key));
  }

  /** Reads several unencrypted keys at once, so that their values match. */
  static async getMany<T extends Record<string, unknown>>(keys: (keyof T & string)[]): Promise<{ [K in keyof T]: T[K] | null }> {
    const texts = await keyValue.getMany(keys);
    return Object.fromEntries(keys.map((key) => [key, parse(texts[key])])) as { [K in keyof T]: T[K] | null };
  }

  static async set(key: string, value: unknown) {
    const text = JSON.stringify(value);
    if (!isSecret(key)) return keyValue.set(key, text);
    await secureValue!.set(key, text);
    await keyValue.deleteMany([key]);
  }

  static async setMany(values: Record<string, unknown>) {
    await keyValue.setMany(Object.fromEntries(Object.entries(values).map(([key, value]) => [key, JSON.stringify(value)])));
  }

  static async delete(key: string) {
    await StorageHelper.multiDelete([key]);
  }

  static async multiDelete(keys: string[]) {
    await Promise.all(keys.filter(isSecret).map((key) => secureValue!.delete(key)));
    await keyValue.deleteMany(keys);
  }

  static async clear() {
    await Promise.all(SECRET_KEYS.filter(isSecret).map((key) => secureValue!.delete(key)));
    await keyValue.clear();
  }
}
