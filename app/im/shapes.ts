import { withoutNull } from '../services/http/withoutNull';
import type { MemberInfo } from './messages';

/*
 * Other people's phones and programs can send anything. These functions give each field the shape that the app expects, where it comes in.
 */

/** What is no text is shown as it was sent. */
export function text(value: unknown) {
  if (value === undefined || value === null) return '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}

export const number = (value: unknown) => Number(value) || 0;

/** Undefined if it was never set. */
export const flag = (value: unknown) => (value === undefined || value === null ? undefined : Boolean(value));

export const record = (value: unknown) => withoutNull(Object(value));

export const ids = (value: unknown) => (Array.isArray(value) ? value.filter((id): id is string => typeof id === 'string') : undefined);

export const member = (value: any): MemberInfo => ({
  ...value,
  id: text(value?.id),
  name: text(value?.name),
  avatar: text(value?.avatar) || undefined,
});

export const members = (value: unknown) => (Array.isArray(value) ? value.map(member).filter(({ id }) => id) : undefined);
