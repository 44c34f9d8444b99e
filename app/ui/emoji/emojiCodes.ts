import { emojis } from './emojis';

const CODE = /\/\{[a-zA-Z_]{1,14}\}/g;
const PLAIN_STYLE = '\uFE0F';

const characters = new Map(emojis.map(({ code, character }) => [code, character]));
const codes = new Map(emojis.map(({ code, character }) => [character.replace(PLAIN_STYLE, ''), code]));

/** Matches single emojis. Combined ones, such as a hand with a skin colour, are left as they are. */
const CHARACTER = new RegExp(`(?<!\\u200D)(${[...codes.keys()].join('|')})\\uFE0F?(?![\\uFE0F\\u200D\\u{1F3FB}-\\u{1F3FF}])`, 'gu');
const LAST_CHARACTER = new RegExp(`((${[...codes.keys()].join('|')})\\uFE0F?|.)$`, 'su');

/** Splits a text into plain parts and emoji codes, which alternate. The first part is plain, perhaps empty. */
export function splitCodes(text: string) {
  const texts = text.split(CODE);
  const found = text.match(CODE) ?? [];
  return texts.map((run, index) => ({ text: run, code: found.at(index) }));
}

export const codesToCharacters = (text: string) => text.replace(CODE, (code) => characters.get(code) ?? '');

export const charactersToCodes = (text: string) => text.replace(CHARACTER, (_, character: string) => codes.get(character)!);

export const withoutLastCharacter = (text: string) => text.replace(LAST_CHARACTER, '');

/** The first `length` characters of a text. An emoji code counts as one character. */
export function shorten(text: string, length: number) {
  const units = text.match(/\/\{[a-zA-Z_]{1,14}\}|[^]/g) ?? [];
  if (units.length <= length) return text;
  const isHalf = /[\uD800-\uDBFF]/.test(units[length - 1]);
  return `${units.slice(0, isHalf ? length - 1 : length).join('')}...`;
}
