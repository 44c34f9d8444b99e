import { regSpaceWrap } from './regSpaceWrap';

test.each([
  [undefined, ''],
  ['\u3000\u00a0 \ufeff\n', ''],
  ['\u3000王 静\n', '王 静'],
  ['第一行\n第二行\n', '第一行\n第二行'],
  ['甲\\n\\n乙\\nnb', '甲乙nb'],
  ['C:\\temp', 'C:\\temp'],
  // White space next to an escaped line break is inside the text, so it stays.
  ['\\n  甲  \\n', '  甲  '],
])('%j becomes %j', (text, cleaned) => {
  expect(regSpaceWrap(text)).toBe(cleaned);
});
