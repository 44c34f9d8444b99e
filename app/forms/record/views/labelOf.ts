import { textOf } from '../shapes';

/** The label of a stored value, which may be a number or its text. */
export const labelOf = (options: { label: string; value: string | number }[], value: unknown) =>
  options.find((option) => String(option.value) === textOf(value))?.label ?? '';
