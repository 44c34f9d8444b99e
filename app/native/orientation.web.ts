/** A window in a browser is turned by nobody. */
export const lockToPortrait = () => {};
