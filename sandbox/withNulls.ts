const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);

/** Gives every record the members that another one in the same place has. */
function complete(values: unknown[]) {
  const records = values.filter(isRecord);
  for (const member of new Set(records.flatMap(Object.keys))) {
    for (const record of records) record[member] ??= null;
    complete(records.map((record) => record[member]));
  }
  const rows = values.filter(Array.isArray).flat();
  for (const row of rows.filter(isRecord)) row.id ??= null;
  if (rows.length) complete(rows);
}

/** The platform leaves out nothing: where a record has no value, it writes null. Not even every row has an id. */
export function withNulls(value: unknown) {
  const copy = JSON.parse(JSON.stringify(value ?? null, (_, member) => member ?? null));
  complete([copy]);
  return copy;
}
