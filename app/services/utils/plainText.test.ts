import { plainNumber, plainPhone } from './plainText';

test.each([
  ['1,500', '1500'],
  ['-1,234,567.5', '-1234567.5'],
  ['1，500 ', '1500'],
  ['1 500', '1500'],
  ['007', '007'],
  ['.5', '0.5'],
  ['12.', '12'],
  ['.', '.'],
  ['1.2.', '1.2.'],
  ['', ''],
  ['1,5', '1,5'],
  ['15,00', '15,00'],
  ['12个', '12个'],
])('the number "%s" is read as "%s"', (typed, plain) => {
  expect(plainNumber(typed)).toBe(plain);
});

test.each([
  ['139 0013 9133', '13900139133'],
  ['\u202d+86 139-0013-9133\u202c', '13900139133'],
  ['0571-8888 6666', '0571-88886666'],
  ['+1 415 555 0100', '+14155550100'],
])('the phone number "%s" is read as "%s"', (typed, plain) => {
  expect(plainPhone(typed)).toBe(plain);
});
