export interface Position {
  left: number;
  top: number;
}

interface Size {
  width: number;
  height: number;
}

const within = (value: number, most: number) => Math.min(Math.max(value, 0), most);

/** Keeps the ball inside the window and above the phone's bar at the bottom. */
export const clampBall = ({ left, top }: Position, { width, height }: Size, ballSize: number): Position => ({
  left: within(left, width - ballSize),
  top: within(top, height - ballSize - (android ? 25 : 20)),
});

export const nearerSide = (left: number, { width }: Size, ballSize: number) => (left <= width / 2 ? 0 : width - ballSize);
