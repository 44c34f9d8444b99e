/** Records are written by several programs, so a value may have an unexpected shape. Such a value is read as empty. */
export const textOf = (value: unknown) => (typeof value === 'string' || Number.isFinite(value) ? String(value) : '');

export const listOf = (value: unknown): any[] => (Array.isArray(value) ? value : []);

export const recordOf = (value: unknown): Record<string, any> =>
  value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, any>) : {};

/** The names of persons, departments or whatever else has one. */
export const namesOf = (value: unknown) =>
  listOf(value)
    .map((entry) => textOf(recordOf(entry).name))
    .join(',');
