type Facts<Told> = Told extends readonly (infer One)[]
  ? Facts<One>[]
  : Told extends object
    ? { [Key in keyof Told]?: Facts<Told[Key]> }
    : Told | undefined;

const textOf = (value: unknown) => String(value ?? '').trim();

/**
 * Whether a record says all of this. The platform may trim texts, write ids as numbers, leave out what is empty and keep lists in
 * another order.
 */
export function says<Told>(record: Told, facts: Facts<NoInfer<Told>>): boolean;
export function says(record: any, facts: any): boolean {
  if (Array.isArray(facts)) {
    const rows: unknown[] = record ?? [];
    return rows.length === facts.length && facts.every((fact) => rows.some((row) => says(row, fact)));
  }
  if (facts && typeof facts === 'object') return Object.entries(facts).every(([key, fact]) => says(record?.[key], fact as never));
  return textOf(record) === textOf(facts);
}
