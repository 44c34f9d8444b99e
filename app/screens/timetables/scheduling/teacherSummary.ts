import { characters } from '../../../services/utils/characters';

const SHOWN = 5;

/** The teachers of a class group, as many as its card has room for. */
export function teacherSummary(teachers: { name: string }[] = []) {
  if (!teachers.length) return '暂无';
  const [{ name }] = teachers;
  const letters = characters(name);
  return letters.length > SHOWN || teachers.length > 1 ? `${letters.slice(0, SHOWN).join('')}...` : name;
}
