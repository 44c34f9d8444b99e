/** Caches the answer to each question. A failed question is asked again. */
export function askOnce<Question extends string[], Answer>(ask: (...question: Question) => Promise<Answer>) {
  const answers = new Map<string, Promise<Answer>>();
  return (...question: Question) => {
    const key = question.join();
    if (!answers.has(key)) {
      answers.set(key, ask(...question));
      answers.get(key)!.catch(() => answers.delete(key));
    }
    return answers.get(key)!;
  };
}
