/** A second tap can reach a button before the loading toast covers it: what it asks for is dropped while the first one is at work. */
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
