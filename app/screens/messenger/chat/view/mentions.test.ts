import { completeMention, mentionBegun, withoutBrokenMention } from './mentions';

test.each([
  ['', '@', 1],
  ['请', '请@', 2],
  ['好的', '好@的', 2],
  ['@', '@@', 2],
  ['a', 'a@', undefined],
  ['', '@李明', undefined],
  ['@', '', undefined],
])('%j becomes %j: a mention begins at %s', (before, text, at) => {
  expect(mentionBegun(before, text)).toBe(at);
});

test('a mention is completed where it began, and goes as a whole', () => {
  const text = completeMention('请@看一下', 2, '欧阳 晨曦');
  expect(text).toBe('请@欧阳 晨曦\u00A0看一下');
  expect(withoutBrokenMention(text, text.replace('\u00A0', ''))).toBe('请看一下');
  expect(withoutBrokenMention(text, text.slice(0, -1))).toBe('请@欧阳 晨曦\u00A0看一');
});
