import { randomUUID } from 'expo-crypto';

const KEY = 'deviceUniqueId';

export function readUniqueId(): string {
  const stored = localStorage.getItem(KEY);
  if (stored) return stored;
  const created = randomUUID();
  try {
    localStorage.setItem(KEY, created);
  } catch {
    // The storage is full. The next start makes another id.
  }
  return created;
}
