/** Ignores calls while an earlier one is still running: a second tap can reach a button before the loading toast covers it. */
export function oneAtATime<Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) {
  let isAtWork = false;
  return async (...args: Args) => {
    if (isAtWork) return undefined;
    isAtWork = true;
    try {
      return await work(...args);
    } finally {
      isAtWork = false;
    }
  };
}
