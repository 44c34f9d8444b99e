/** A window in a browser is turned by nobody. */
export const lockToPortrait = () => {};

export const lockToLandscape = () => {};

export const canTurn = false;
