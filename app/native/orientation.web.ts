/** A browser window isn't rotated. */
export const lockToPortrait = () => {};

export const lockToLandscape = () => {};

export const canTurn = false;
