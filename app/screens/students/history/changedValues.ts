const MARK = '&update;';

/** Old and new value of each field that an entry of a student's history tells of; some only have a text. */
export function changedValues(content = ''): [before: string, after?: string][] {
  let lines: unknown;
  try {
    lines = JSON.parse(content);
  } catch {
    return [];
  }
  if (!Array.isArray(lines) || !lines.every((line) => typeof line === 'string')) return [];
  return lines.map((line: string) => {
    const [before, after] = line.replace('null', '暂无').split(MARK);
    return [before, after];
  });
}
