import { closeUp, limitShift, shiftAround } from './geometry';

const phone = { width: 390, height: 844 };

test('an enlarged picture moves until its edge reaches the edge of the screen', () => {
  expect(limitShift(500, 780, 390)).toBe(195);
  expect(limitShift(-500, 780, 390)).toBe(-195);
  expect(limitShift(40, 300, 390)).toBe(0);
});

test('the point under the fingers stays where it is', () => {
  const [point, shift, scale, growth] = [100, 20, 1.5, 2];
  const onPicture = (point - shift) / scale;
  expect(shiftAround(point, shift, growth) + onPicture * scale * growth).toBe(point);
});

test('a double tap fills the width with a long picture', () => {
  expect(closeUp(phone, { width: 1200, height: 800 })).toBe(2);
  expect(closeUp(phone, { width: 390, height: 8440 })).toBe(10);
});
