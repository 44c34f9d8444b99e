/** Does the work of many callers at once: what is asked for while it is under way waits for one more round. */
export function gathered<Item>(work: (items: Item[]) => Promise<void>) {
  let waiting: Item[] = [];
  let next: Promise<void> | undefined;
  let last = Promise.resolve();
  return (items: Item[]) => {
    waiting.push(...items);
    next ??= last = last
      .catch(() => {})
      .then(() => {
        const all = waiting;
        waiting = [];
        next = undefined;
        return work(all);
      });
    return next;
  };
}
