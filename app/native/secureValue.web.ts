/** Browsers have no encrypted storage. */
export const secureValue = undefined;
