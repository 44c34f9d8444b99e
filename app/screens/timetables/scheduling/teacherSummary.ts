const SHOWN = 5;

/** The teachers of a class group, as many as its card has room for. */
export function teacherSummary(teachers: { name: string }[] = []) {
  if (!teachers.length) return '暂无';
  const [{ name }] = teachers;
  if (name.length > SHOWN) return `${name.slice(0, SHOWN)}...`;
  return teachers.length > 1 ? `${name}...` : name;
}
