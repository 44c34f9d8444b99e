const LONGEST_WAIT = 500;

/** Leaves the time until then to the first screen. */
export const whenIdle = (work: () => unknown) => void requestIdleCallback(() => void work(), { timeout: LONGEST_WAIT });
