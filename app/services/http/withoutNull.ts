/**
 * Removes the members of a JSON value that are null. The platform writes them where it has no value, and a default such as `= []` would not
 * cover them. Rows that are null stay.
 */
export function withoutNull(value: any): any {
  if (value === null || typeof value !== 'object') return value;
  if (Array.isArray(value)) return value.map(withoutNull);
  const kept: Record<string, unknown> = {};
  for (const key of Object.keys(value)) if (value[key] !== null) kept[key] = withoutNull(value[key]);
  return kept;
}
