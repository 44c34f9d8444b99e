import { withoutNull } from '../services/http/withoutNull';
import type { MemberInfo } from './messages';

/*
 * Other people's phones and programs can send anything. These functions give each field the shape that the app expects, where it comes in.
 */

/** No phone of ours writes more levels. The phone's database takes less than a thousand. */
export const DEEPEST = 50;

const isDeep = (value: unknown, left = DEEPEST): boolean =>
  value !== null && typeof value === 'object' && (!left || Object.values(value).some((item) => isDeep(item, left - 1)));

/** What is no text is shown as it was sent. */
export function text(value: unknown) {
  if (value === undefined || value === null || isDeep(value)) return '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}

export const textIfAny = (value: unknown) => text(value) || undefined;

/** Links of other kinds could run a program. */
export const address = (value: unknown) => (/^https?:/i.test(text(value)) ? text(value) : '');

export function number(value: unknown) {
  const found = typeof value === 'object' ? 0 : Number(value);
  return Number.isFinite(found) ? found : 0;
}

/** Undefined if it was never set. */
export const flag = (value: unknown) => (value === undefined || value === null ? undefined : Boolean(value));

export const record = (value: unknown) => (isDeep(value) ? {} : withoutNull(Object(value)));

export const ids = (value: unknown) => (Array.isArray(value) ? value.filter((id): id is string => typeof id === 'string') : undefined);

export const member = (value: any): MemberInfo => ({ id: text(value?.id), name: text(value?.name), avatar: textIfAny(value?.avatar) });

export const members = (value: unknown) => (Array.isArray(value) ? value.map(member).filter(({ id }) => id) : undefined);

/** Takes the known fields of a value, each in its shape. */
export const shaped = (value: any, shapes: Record<string, (value: any) => unknown>) =>
  Object.fromEntries(
    Object.entries(shapes).flatMap(([field, shape]) => (Object.hasOwn(Object(value), field) ? [[field, shape(value[field])]] : [])),
  );
