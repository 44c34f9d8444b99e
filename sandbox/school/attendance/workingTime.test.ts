import { workingTime } from './workingTime';

test.each([
  ['Monday to the next Monday, with half a Friday', '2026-06-01T00:00', '2026-06-08T00:00', true, 5.5],
  ['one day', '2026-06-01T00:00', '2026-06-01T00:00', true, 1],
  ['a weekend', '2026-06-06T00:00', '2026-06-07T00:00', true, 0],
  ['over noon', '2026-06-01T09:00', '2026-06-01T16:30', false, 5.5],
  ['over a weekend', '2026-06-05T10:00', '2026-06-08T09:00', false, 3],
])('working time: %s', (_, start, end, inDays, expected) => {
  expect(workingTime(`${start}:00+08:00`, `${end}:00+08:00`, inDays)).toBe(expected);
});
