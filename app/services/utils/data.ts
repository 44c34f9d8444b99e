/** A condition for `find` and `filter`: the field has exactly this value. */
export const PropEq =
  <Key extends PropertyKey>(key: Key, value: unknown) =>
  (item: { [K in Key]?: unknown }) =>
    item[key] === value;

/** Whether a field has no value. 0 and false are values. */
export const isMissing = (value: unknown) => value === undefined || value === null || value === '';

/** The same, also for an empty list. */
export const isEmpty = (value: unknown) => isMissing(value) || (Array.isArray(value) && !value.length);

export function JSONParse<Value = any>(text: string, fallback: Value = {} as Value): Value {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}
