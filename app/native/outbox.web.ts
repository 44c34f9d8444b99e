const PREFIX = 'outbox-';

export const outbox = {
  put: (id: string, text: string) => localStorage.setItem(PREFIX + id, text),
  remove: (id: string) => localStorage.removeItem(PREFIX + id),
  all: () =>
    Object.entries(localStorage)
      .filter(([key]) => key.startsWith(PREFIX))
      .map(([, text]) => text as string),
};
