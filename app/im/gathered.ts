/** Bundles many calls: items that arrive while the work is running are handled together in the next round. */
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
