/** Options of a filter that the platform counts from 1. */
export const optionsOf = (...names: string[]) => names.map((name, index) => ({ id: index + 1, name }));
