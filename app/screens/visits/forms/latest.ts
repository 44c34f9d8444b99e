/** Nobody is invited for later. */
export const LATEST = new Date(2030, 1, 1);
