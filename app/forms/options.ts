/** A text stands for itself. */
export type Option = string | { label: string; value?: any };

export const labelOf = (option: Option) => (typeof option === 'string' ? option : option.label);

export function valueOf(option: Option): any {
  const value = typeof option === 'string' ? option : option.value;
  return value || value === 0 ? value : option;
}
