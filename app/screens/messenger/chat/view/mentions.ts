import { MENTION_END as END } from '../../../../stores/mentions';

/** The index of the first difference between two texts. */
function firstDifference(text: string, other: string) {
  let at = 0;
  while (at < text.length && text[at] === other[at]) at++;
  return at;
}

/** The index after an "@" that was just typed. Undefined within addresses such as a@b. */
export function mentionBegun(before: string, text: string) {
  if (text.length !== before.length + 1) return undefined;
  const at = firstDifference(text, before);
  return text[at] === '@' && !/\w/.test(text[at - 1] ?? ' ') ? at + 1 : undefined;
}

export const completeMention = (text: string, at: number, name: string) => `${text.slice(0, at)}${name}${END}${text.slice(at)}`;

/** If the end of a mention was deleted, removes the whole mention. */
export function withoutBrokenMention(before: string, text: string) {
  if (text.length !== before.length - 1) return text;
  const at = firstDifference(before, text);
  const begin = before.lastIndexOf('@', at);
  const isMention = before[at] === END && begin >= 0 && !before.slice(begin, at).includes(END);
  return isMention ? text.slice(0, begin) + text.slice(at) : text;
}
