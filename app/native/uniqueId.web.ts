import { randomUUID } from 'expo-crypto';

const KEY = 'deviceUniqueId';

export function readUniqueId(): string {
  const created = localStorage.getItem(KEY) ?? randomUUID();
  localStorage.setItem(KEY, created);
  return created;
}
