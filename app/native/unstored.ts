let tell = () => {};

/** The telling lies on a higher floor. It is called once, at the first thing that the phone can't store. */
export function onStorageFull(handler: () => void) {
  tell = () => {
    tell = () => {};
    handler();
  };
}

export const storageIsFull = () => tell();

/** Keeps what the phone has no room for until the app ends: it must stop neither a start nor a login. Null stands for what is deleted. */
export function untilTheEnd() {
  const unstored = new Map<string, string | null>();
  return {
    async write(changes: Record<string, string | null>, store: () => Promise<unknown>) {
      const keys = Object.keys(changes);
      try {
        await store();
        for (const key of keys) unstored.delete(key);
      } catch {
        for (const key of keys) unstored.set(key, changes[key]);
        storageIsFull();
      }
    },
    read: async (key: string, load: () => Promise<string | null>) => (unstored.has(key) ? unstored.get(key)! : load()),
    over: (stored: Record<string, string | null>) =>
      Object.fromEntries(Object.entries(stored).map(([key, text]) => [key, unstored.has(key) ? unstored.get(key)! : text])),
    clear: () => unstored.clear(),
  };
}
