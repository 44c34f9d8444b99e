/** A condition for `find` and `filter`: the field has exactly this value. */
export const PropEq =
  <Key extends PropertyKey>(key: Key, value: unknown) =>
  (item: { [K in Key]?: unknown }) =>
    item[key] === value;

export function JSONParse<Value = any>(text: string, fallback: Value = {} as Value): Value {
  try {
    return JSON.parse(text);
  } catch {
    return fallback;
  }
}
