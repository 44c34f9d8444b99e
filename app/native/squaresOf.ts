const SIDE = 600;
const STEP = 400;

const startsIn = (length: number) =>
  Array.from({ length: Math.max(1, Math.ceil((length - SIDE) / STEP) + 1) }, (_, index) =>
    Math.max(0, Math.min(index * STEP, length - SIDE)),
  );

/**
 * Divides a picture into squares in which codes are searched for one by one: searching all of it would stop the app for seconds. They
 * overlap, so that each small code lies whole in one of them.
 */
export const squaresOf = ({ width, height }: { width: number; height: number }) =>
  startsIn(height).flatMap((originY) =>
    startsIn(width).map((originX) => ({ originX, originY, width: Math.min(SIDE, width), height: Math.min(SIDE, height) })),
  );
