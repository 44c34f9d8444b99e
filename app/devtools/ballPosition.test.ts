import { clampBall, nearerSide } from './ballPosition';

const WINDOW = { width: 400, height: 800 };

test.each([
  [
    { left: -20, top: -20 },
    { left: 0, top: 0 },
  ],
  [
    { left: 390, top: 790 },
    { left: 350, top: 725 },
  ],
  [
    { left: 120, top: 300 },
    { left: 120, top: 300 },
  ],
])('a ball dragged to %j stays at %j', (dragged, expected) => expect(clampBall(dragged, WINDOW, 50)).toEqual(expected));

test('a released ball moves to the nearer side', () => {
  expect([200, 201].map((left) => nearerSide(left, WINDOW, 50))).toEqual([0, 350]);
});
