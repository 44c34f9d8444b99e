/** An option that is a plain text is its own label and value. */
export type Option = string | { label: string; value?: any };

export const labelOf = (option: Option) => (typeof option === 'string' ? option : option.label);

export function valueOf(option: Option): any {
  const value = typeof option === 'string' ? option : option.value;
  return value || value === 0 ? value : option;
}

interface Branch {
  children?: Branch[];
}

/** Cascading data without its empty levels, on which the kit's wheels would crash the app. */
export const withoutEmptyLevels = <Item extends Branch>(items: Item[]): Item[] =>
  items.map(({ children, ...item }) => (children?.length ? { ...item, children: withoutEmptyLevels(children) } : item) as Item);
