import { calculate } from './arithmetic';

test.each([
  ['(0.1)+(0.2)', 0.3],
  ['(4.35)*100', 435],
  ['2+3*(4-1)/2', 6.5],
  ['8/2/2', 2],
  ['3-(-5)', 8],
  ['10/3', 3.333333333333333],
  ['(5)/(0)', ''],
  ['(1e-7)*1e7', 1],
  ['(abc)+1', undefined],
  ['(0x10)', undefined],
  ['1+', undefined],
  ['(1', undefined],
  ['1 2', undefined],
  ['', undefined],
  ['constructor', undefined],
])('%j is %j', (expression, result) => {
  expect(calculate(expression)).toBe(result);
});
