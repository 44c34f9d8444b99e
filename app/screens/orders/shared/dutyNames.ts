import { unlessRefused } from '../../../services/http/refusal';
import { MyStudentApi } from '../../../services/students/MyStudentApi';

const MOST = 3;

/**
 * The names of the first staff members who look after or teach a student. Whoever has two duties is named once. Missing for users who may see
 * what the student has bought, but not the student.
 */
export async function fetchDutyNames(studentId: string) {
  const team = await unlessRefused(MyStudentApi.getDutyMember(studentId, 'refused'), undefined);
  return (
    team && [...new Set(Object.values(team).flatMap((role) => role?.users?.map(({ name }: { name: string }) => name) ?? []))].slice(0, MOST)
  );
}

/** Two names at most, and dots when there are more. */
export const shortDutyText = (names: string[]) => (names.length < MOST ? names.join('、') : `${names.slice(0, MOST - 1).join('、')}...`);
