import { getManager } from './handOver';

test.each([
  ['an ordinary member becomes a manager', ['old', 'a', 'b'], 'new', ['a', 'b', 'new']],
  ['a manager keeps their place', ['old', 'a', 'new', 'b'], 'new', ['a', 'new', 'b']],
])('of the managers after another owner, %s', (_, managers, owner, expected) => {
  expect(getManager(managers, owner, 'old')).toEqual(expected);
});
