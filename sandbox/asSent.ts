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

/** Numbers that stand for a state: here 0 is one of them, and not nothing. */
const STATES = new Set(
  'status signedStatus gender stuGender planType beOut patchCardStatus signStatus signInType visibleAbsent visibleRevisit visibleAlter completeCount'.split(
    ' ',
  ),
);

/** The platform writes null where there is nothing: no value, no rows, an amount or a count of 0. Not even every row has an id. */
export function asSent(value: unknown) {
  const copy = JSON.parse(
    JSON.stringify(value ?? null, function (this: object, key, member) {
      // Without a score a student may not have written the test.
      const isState = STATES.has(key) || (key === 'score' && 'examName' in this);
      return (member === 0 && !isState) || (Array.isArray(member) && !member.length) ? null : (member ?? null);
    }),
  );
  complete([copy]);
  return copy;
}
