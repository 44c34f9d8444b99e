/** Ends a mention in a text, so that a name may hold spaces. */
export const MENTION_END = '\u00A0';

/** Whom a text mentions, in its order: the first member of each name between an "@" and the end mark. */
export function mentionedIn(text: string, members: { id: string; name: string }[]) {
  if (!text.includes(MENTION_END) || !text.includes('@')) return [];
  const names = text
    .split(MENTION_END)
    .slice(0, -1)
    .map((piece) => piece.split('@').pop());
  return names.flatMap((name) => members.find((member) => member.name === name)?.id ?? []);
}
