/** Phones give a touch to what lay under the finger when it began, whatever has appeared since. */
export const afterTouch = (run: () => void) => run();
