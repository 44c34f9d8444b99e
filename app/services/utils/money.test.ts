import { endOfDay, isBetween, startOfDay } from './days';
import { fenToYuan, yuanToFen } from './money';

test('amounts keep every fen on their way to the screen and back', () => {
  const amounts: [number, string][] = [
    [12345, '123.45'],
    [150, '1.5'],
    [100, '1'],
    [29, '0.29'],
    [0, '0'],
    [-5, '-0.05'],
    [900719925474099, '9007199254740.99'],
  ];
  expect(amounts.map(([fen]) => fenToYuan(fen))).toEqual(amounts.map(([, yuan]) => yuan));
  expect(amounts.map(([, yuan]) => yuanToFen(yuan))).toEqual(amounts.map(([fen]) => fen));
  expect(['12.', '.5', 1.1, '1,500'].map(yuanToFen)).toEqual([1200, 50, 110, 150000]);
  expect(['', '.', '1a', '1.2.3', '1.005', '1,5'].filter((text) => yuanToFen(text) !== undefined)).toEqual([]);
  expect(fenToYuan(undefined)).toBe('0');
});

test('a filter of one day holds that day, from its first moment to its last', () => {
  const day = new Date(2024, 4, 1, 15, 30);
  const [start, end] = [startOfDay(day), endOfDay(day)];
  expect([start, end]).toEqual([new Date(2024, 4, 1).toISOString(), new Date(2024, 4, 1, 23, 59, 59, 999).toISOString()]);
  const moments = [new Date(2024, 4, 1, 0, 0, 0, -1), new Date(2024, 4, 1), new Date(2024, 4, 1, 23, 59, 59, 999), new Date(2024, 4, 2)];
  expect(moments.map((moment) => isBetween(moment, start, end))).toEqual([false, true, true, false]);
  expect(isBetween(day, startOfDay(undefined), undefined)).toBe(true);
});
