import { hoursToKeep, stepDown, stepUp } from './hours';

test.each([
  [9, 9, 2, 8, 'tooMany'],
  [3, 9, 2, 4, 'uneven'],
  [8, 9, 2, 8, undefined],
  [4, 10, 3, 3, 'uneven'],
  [5, 10, 3, 6, 'uneven'],
  [6, 10, 4, 8, 'uneven'],
  [11, 10, 4, 8, 'tooMany'],
  [1, 1, 2, 0, 'tooMany'],
  [-1, 9, 2, 0, 'tooFew'],
])('%d typed of %d in steps of %d become %d', (typed, most, step, kept, fault) => {
  expect(hoursToKeep(typed, most, step)).toEqual(fault ? { kept, fault } : { kept });
});

test('the buttons go from none to the first number that can be bought, and stop at the last', () => {
  const steps = { min: 10, max: 30, step: 4 };
  expect([0, 12, 24, 28].map((hours) => stepUp(hours, steps))).toEqual([12, 16, 28, 28]);
  expect([16, 12, 0].map((hours) => stepDown(hours, steps))).toEqual([12, 0, 0]);
});
