/** Removes members without a value. In lists they become null, so that the others keep their places. */
export function without(isEmpty: (value: unknown) => boolean, value: any): any {
  if (Array.isArray(value)) return value.map((item) => (isEmpty(item) ? null : without(isEmpty, item)));
  if (value === null || typeof value !== 'object' || Object.prototype.toString.call(value) !== '[object Object]') return value;
  if (typeof value.append === 'function') return value;
  // axios would write these dates into a query as English text.
  if (typeof value.toJSON === 'function') return value.toJSON();
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, item]) => !isEmpty(item))
      .map(([key, item]) => [key, without(isEmpty, item)]),
  );
}

/** The platform writes null where it has no value, which a default such as `= []` would not cover. */
export const withoutNull = (value: any) => without((member) => member === null, value);
