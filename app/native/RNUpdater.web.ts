/** Nothing is installed in a browser. */
export const RNUpdater = { deletePackage: () => {} };
