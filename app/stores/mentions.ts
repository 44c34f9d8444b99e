/** Marks the end of a mention in a text, so that names can contain spaces. */
export const MENTION_END = '\u00A0';

/**
 * The ids of the members whom a text mentions: each name stands between "@" and the end mark. Nobody can tell which of several members with
 * the same name is meant, so all of them are.
 */
export function mentionedIn(text: string, members: { id: string; name: string }[]) {
  if (!text.includes(MENTION_END) || !text.includes('@')) return [];
  const names = text
    .split(MENTION_END)
    .slice(0, -1)
    .map((piece) => piece.split('@').pop());
  return names.flatMap((name) => members.filter((member) => member.name === name).map(({ id }) => id));
}
