/** Ends a mention, so that a name may hold spaces. */
const END = '\u00A0';

/** Where a text begins to differ from another. */
function firstDifference(text: string, other: string) {
  let at = 0;
  while (at < text.length && text[at] === other[at]) at++;
  return at;
}

/** The place behind an "@" that was just typed; not within an address such as a@b. */
export function mentionBegun(before: string, text: string) {
  if (text.length !== before.length + 1) return undefined;
  const at = firstDifference(text, before);
  return text[at] === '@' && !/\w/.test(text[at - 1] ?? ' ') ? at + 1 : undefined;
}

export const completeMention = (text: string, at: number, name: string) => `${text.slice(0, at)}${name}${END}${text.slice(at)}`;

/** Whoever deletes the end of a mention deletes the whole of it. */
export function withoutBrokenMention(before: string, text: string) {
  if (text.length !== before.length - 1) return text;
  const at = firstDifference(before, text);
  const begin = before.lastIndexOf('@', at);
  const isMention = before[at] === END && begin >= 0 && !before.slice(begin, at).includes(END);
  return isMention ? text.slice(0, begin) + text.slice(at) : text;
}

/** Whom a text mentions, in its order: the first member of each name that stands between an "@" and the end mark. */
export function mentionedIn(text: string, members: { id: string; name: string }[]) {
  if (!text.includes(END) || !text.includes('@')) return [];
  const names = text
    .split(END)
    .slice(0, -1)
    .map((piece) => piece.split('@').pop());
  return names.flatMap((name) => members.find((member) => member.name === name)?.id ?? []);
}
