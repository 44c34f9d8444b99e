const LONGEST_WAIT = 500;

/** Postpones work until the first screen is drawn. */
export const whenIdle = (work: () => unknown) => void requestIdleCallback(() => void work(), { timeout: LONGEST_WAIT });
