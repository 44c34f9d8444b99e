import { repeatChanges } from './repeatChanges';

test.each([
  ['keeps the order that was chosen', 'abc', 'cxa', 'abc', 'cxa'],
  ['keeps what a colleague has added', 'ab', 'b', 'abx', 'bx'],
  ['brings nothing back that a colleague has removed', 'abc', 'abcd', 'ac', 'acd'],
  ['adds nothing twice', 'a', 'ab', 'ab', 'ab'],
])('%s', (_, before, after, now, result) => {
  expect(repeatChanges([...before], [...after], [...now]).join('')).toBe(result);
});
