/** A second tap can reach a button before the loading toast covers it: what it asks for is dropped while the first one is at work. */
export function oneAtATime<Result>(work: () => Promise<Result>) {
  let isAtWork = false;
  return async () => {
    if (isAtWork) return undefined;
    isAtWork = true;
    try {
      return await work();
    } finally {
      isAtWork = false;
    }
  };
}
