import { isValidElement } from 'react';
import { charactersToCodes, codesToCharacters, withoutLastCharacter } from './emojiCodes';
import { emojis, EMOJIS_DATA } from './emojis';
import parseEmojiText from './parseEmojiText';

/** Shows each picture as its code, so that texts can be compared. */
const drawn = (text: string) =>
  parseEmojiText(text).map((element) => {
    const { children, source } = (isValidElement(element) ? element.props : {}) as { children?: string; source?: unknown };
    return source ? Object.keys(EMOJIS_DATA).find((code) => EMOJIS_DATA[code] === source) : children;
  });

test.each([
  ['', []],
  ['今天下午开会', ['今天下午开会']],
  ['/{smile}好的', ['', '/{smile}', '好的']],
  ['没有/{no_such_code}这个', ['没有', '这个']],
  ['一二三四五六七八九十一二三四', ['一二三四五六七八九十一二三四']],
  ['一二三四五六七八九十一二三四五', ['一二三四五六七八九十一二三四...']],
  ['abcdefghij' + '/{good}'.repeat(5), ['abcdefghij', '/{good}', '', '/{good}', '', '/{good}', '', '/{good}', '...']],
  ['一二三四五六七八九十一二三𠮷字', ['一二三四五六七八九十一二三...']],
  ['两行\n\n', ['两行\n']],
])('the preview of %j', (text, runs) => {
  expect(drawn(text)).toEqual(runs);
});

test('every emoji goes out as its code and comes back as the same character', () => {
  const typed = emojis.map(({ character }) => character).join('好');
  const sent = emojis.map(({ code }) => code).join('好');
  expect(charactersToCodes(typed)).toBe(sent);
  expect(codesToCharacters(sent)).toBe(typed);
});

test.each(['👍🏽', '❤️‍🔥', '🤦‍♀️', '𠮷'])('%s is not taken apart', (character) => {
  expect(charactersToCodes(character)).toBe(character);
});

test.each(['❤️', '👍', '𠮷', '好'])('the delete key takes %s as a whole', (character) => {
  expect(withoutLastCharacter(`好${character}`)).toBe('好');
});
