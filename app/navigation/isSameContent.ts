const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

const isPlain = (value: object) => [Object.prototype, Array.prototype, null].includes(Object.getPrototypeOf(value));

/** The entries to compare. Callbacks are new with every call and an absent value means the same as none, so both are left out. */
const entriesOf = (value: object) => Object.entries(value).filter(([, entry]) => typeof entry !== 'function' && entry !== undefined);

/** Whether two sets of route parameters mean the same record. */
export function isSameContent(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (!isRecord(one) || !isRecord(other) || Object.getPrototypeOf(one) !== Object.getPrototypeOf(other)) return false;
  // Objects such as conversations are compared by their id, dates by their time.
  if (!isPlain(one)) return 'id' in one ? one.id === other.id : one.valueOf() === other.valueOf();
  const entries = entriesOf(one);
  return entries.length === entriesOf(other).length && entries.every(([key, entry]) => isSameContent(entry, other[key]));
}
