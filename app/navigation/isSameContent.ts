const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const isPlain = (value: object) => [Object.prototype, Array.prototype, null].includes(Object.getPrototypeOf(value));

/** What else a value consists of: a callback is made anew with every call, and an absent entry is an empty one. */
const entriesOf = (value: object) => Object.entries(value).filter(([, entry]) => typeof entry !== 'function' && entry !== undefined);

/** Whether two sets of route parameters name the same things. Functions don't count. */
export function isSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other) || Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;
  // A conversation or a date is more than its fields: the first is known by its id, the second by its time.
  if (!isPlain(one)) return 'id' in one ? one.id === other.id : one.valueOf() === other.valueOf();
  const entries = entriesOf(one);
  return entries.length === entriesOf(other).length && entries.every(([key, entry]) => isSameContent(entry, other[key]));
}
