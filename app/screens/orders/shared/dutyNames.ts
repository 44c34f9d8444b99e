import type { DutyTeam } from '../../../services/students/StudentRecord';

const MOST = 3;

/** Whoever has a duty towards a student, each of them once, as far as a card needs to know. */
export const dutyNames = (team: DutyTeam) =>
  [...new Set(Object.values(team).flatMap((role) => role?.users?.map(({ name }: { name: string }) => name) ?? []))].slice(0, MOST);

/** A card has room for two. */
export const shortDutyText = (names: string[]) => (names.length < MOST ? names.join('、') : `${names.slice(0, MOST - 1).join('、')}...`);
