/**
 * Does to a list what somebody has done to an older copy of it. Some lists are saved as a whole: without this, whatever colleagues have added
 * meanwhile would be lost, and what they have removed would come back.
 */
export function repeatChanges<Item>(
  before: readonly Item[],
  after: readonly Item[],
  now: readonly Item[],
  idOf: (item: Item) => unknown = (item) => item,
): Item[] {
  const [old, wanted, current] = [before, after, now].map((items) => new Set(items.map(idOf)));
  const isUntouched = before.length === now.length && before.every((item, index) => idOf(item) === idOf(now[index]));
  if (isUntouched) return [...after];
  const kept = now.filter((item) => wanted.has(idOf(item)) || !old.has(idOf(item)));
  const added = after.filter((item) => !old.has(idOf(item)) && !current.has(idOf(item)));
  return [...kept, ...added];
}
