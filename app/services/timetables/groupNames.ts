const SHOWN = 3;

/** The students of a class group or lesson on one line: the first of them, and how many there are. */
export function studentSummary(names: string[] = []) {
  if (!names.length) return '暂无';
  const shown = names.slice(0, SHOWN).map((name) => ` ${name}`);
  return `${shown.join('')}${names.length > SHOWN ? '...' : ''}(${names.length}人)`;
}
