const SHOWN = 5;

/** Who teaches a class group, as far as its card has room. */
export function teacherSummary(teachers: { name: string }[] = []) {
  if (!teachers.length) return '暂无';
  const [{ name }] = teachers;
  if (name.length > SHOWN) return `${name.slice(0, SHOWN)}...`;
  return teachers.length > 1 ? `${name}...` : name;
}
