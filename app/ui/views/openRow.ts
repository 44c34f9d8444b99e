/** The row that was swiped open, since only one may be. */
export const openRow = { close: () => {} };
