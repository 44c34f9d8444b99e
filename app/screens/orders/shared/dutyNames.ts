import type { DutyTeam } from '../../../services/students/StudentRecord';

const MOST = 3;

/** The names of the first staff members who look after or teach a student. Whoever has two duties is named once. */
export const dutyNames = (team: DutyTeam) =>
  [...new Set(Object.values(team).flatMap((role) => role?.users?.map(({ name }: { name: string }) => name) ?? []))].slice(0, MOST);

/** Two names at most, and dots when there are more. */
export const shortDutyText = (names: string[]) => (names.length < MOST ? names.join('、') : `${names.slice(0, MOST - 1).join('、')}...`);
