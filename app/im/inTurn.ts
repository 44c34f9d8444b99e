/** Runs the tasks of each subject one after another, in the order of the calls. */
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
