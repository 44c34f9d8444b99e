const PREFIX = 'outbox-';

export const outbox = {
  put: (id: string, text: string) => localStorage.setItem(PREFIX + id, text),
  remove: (id: string) => localStorage.removeItem(PREFIX + id),
  ids: () =>
    Object.keys(localStorage)
      .filter((key) => key.startsWith(PREFIX))
      .map((key) => key.slice(PREFIX.length)),
  get: (id: string) => localStorage.getItem(PREFIX + id)!,
};
