const SECRET_FIELD = /password|pwd|token|^vkat$|authorization|verifycode|smscode|codenumber/i;
const HIDDEN = '***';

/** A text in a field `code` is an SMS code. In refusals `code` is the number of the reason. */
const isSecret = (key: string, value: unknown) => SECRET_FIELD.test(key) || (key === 'code' && typeof value === 'string');

/**
 * A copy that can safely be logged, shown and sent. Secret values are replaced by asterisks. Live objects, which route parameters can
 * contain, are replaced by their class names.
 */
export function plainCopy(value: unknown, above: object[] = []): any {
  if (typeof value === 'function') return `[${value.name || 'function'}]`;
  if (typeof value === 'symbol' || typeof value === 'bigint') return String(value);
  if (value === null || typeof value !== 'object') return value;
  if (above.includes(value) || above.length > 8) return '[…]';
  try {
    if (value instanceof Date) return value.toJSON();
    if (value instanceof Error) return { name: value.name, message: value.message, stack: value.stack };
    const path = [...above, value];
    if (Array.isArray(value)) return value.map((item) => plainCopy(item, path));
    const prototype = Object.getPrototypeOf(value);
    if (prototype && Object.getPrototypeOf(prototype)) return `[${prototype.constructor?.name ?? 'object'}]`;
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, isSecret(key, item) ? HIDDEN : plainCopy(item, path)]));
  } catch {
    return '[…]';
  }
}

/** The same for a body that is JSON text already. */
export function plainText(text: unknown) {
  if (typeof text !== 'string') return plainCopy(text);
  try {
    return JSON.stringify(plainCopy(JSON.parse(text)));
  } catch {
    return text;
  }
}

/** Hides the login token in an address. */
export const plainAddress = (address: string) => address.replace(/([?&](?:token|VKAT)=)[^&]*/gi, `$1${HIDDEN}`);
