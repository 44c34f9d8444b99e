import type { GroupStudent } from '../scheduling/api';

const MOST = 3;

/** The names of those who look after a student, each once. */
export const dutyPersons = (duties: GroupStudent['duties'] = {}) =>
  [...new Set(Object.values(duties).flatMap((duty) => duty?.users?.map(({ name }) => name) ?? []))].slice(0, MOST);

export function dutyText(names: string[]) {
  if (!names.length) return '暂无';
  return names.length < MOST ? names.join('、') : `${names.slice(0, MOST - 1).join('、')}...`;
}
