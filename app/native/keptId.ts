import { randomUUID } from 'expo-crypto';

const KEY = 'deviceUniqueId';

/** Reads the phone's id, or makes one at the first start. */
export function keptId(storage: { getItem(key: string): string | null; setItem(key: string, id: string): void }) {
  const stored = storage.getItem(KEY);
  if (stored) return stored;
  const created = randomUUID();
  try {
    storage.setItem(KEY, created);
  } catch {
    // The storage is full. The next start makes another id.
  }
  return created;
}
