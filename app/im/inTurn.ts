/** Runs the work of one subject one after the other, in the order in which it was asked for. */
export function inTurn() {
  const last = new WeakMap<object, Promise<unknown>>();
  return function run<Result>(subject: object, work: () => Promise<Result>): Promise<Result> {
    const result = (last.get(subject) ?? Promise.resolve()).then(work);
    last.set(
      subject,
      result.catch(() => {}),
    );
    return result;
  };
}
