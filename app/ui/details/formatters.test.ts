import { ScreenHelpers } from '../window/ScreenHelpers';
import { isAmountNull, isNumNull, isStrNull, isTimeNull } from './formatters';

test.each([
  ['a missing time is not now', isTimeNull(), '暂无'],
  ['an unreadable time', isTimeNull('soon'), '暂无'],
  ['a time', isTimeNull(new Date(2024, 4, 6, 7, 8).getTime()), '2024/05/06 07:08'],
  ['no amount', isAmountNull(null), '0元'],
  ['an amount of nothing', isAmountNull(0), '0.00元'],
  ['an amount', isAmountNull(12345), '123.45元'],
  ['no text', isStrNull(0), '暂无'],
  ['no number', isNumNull(0), '0'],
])('%s', (_title, text, expected) => expect(text).toBe(expected));

test('fields without a value leave the request', () => {
  const params = { a: null, b: '', c: [], d: 0, e: 'x' };
  expect(ScreenHelpers.filterParams(params)).toBe(params);
  expect(params).toEqual({ d: 0, e: 'x' });
});
