import { firstPlacement, move, partInFrame } from './placement';

const FRAME = 300;
const photo = { width: 2000, height: 1000 };
const still = { x: 0, y: 0, zoom: 1 };

test('a photo starts in the middle, as large as the frame asks', () => {
  expect(partInFrame(photo, FRAME, firstPlacement(photo, FRAME))).toEqual({ originX: 500, originY: 0, width: 1000, height: 1000 });
});

test.each([
  ['dragged right, its left part shows', { ...still, x: 75 }, { originX: 250, originY: 0, width: 1000, height: 1000 }],
  ['it never leaves the frame', { ...still, x: -9999, y: 500 }, { originX: 1000, originY: 0, width: 1000, height: 1000 }],
  ['zoomed in, less of it shows', { ...still, zoom: 2 }, { originX: 750, originY: 250, width: 500, height: 500 }],
  ['it never gets smaller than the frame', { ...still, zoom: 0.1 }, { originX: 500, originY: 0, width: 1000, height: 1000 }],
])('%s', (_title, by, part) => {
  expect(partInFrame(photo, FRAME, move(photo, FRAME, firstPlacement(photo, FRAME), by))).toEqual(part);
});
