import { createContext, useContext, useEffect, useState } from 'react';
import type { FormObject } from '../FormObject';

interface Asked {
  run: () => Promise<void>;
}

/** What a suite has to ask the platform before it is complete, such as the hours of a leave. The newest question counts. */
export class Question {
  private open?: Asked;

  ask<Reply>(request: () => Promise<Reply>, take: (reply: Reply) => void) {
    let reply: Promise<void> | undefined;
    const asked: Asked = {
      run: () =>
        (reply ??= request().then(
          (answer) => {
            if (this.open !== asked) return;
            this.open = undefined;
            take(answer);
          },
          // The client tells of a failure. The question stays open, to be asked again.
          () => void (reply = undefined),
        )),
    };
    this.open = asked;
    void asked.run();
  }

  drop = () => {
    this.open = undefined;
  };

  /** Waits for the answer, and asks again after a failure. */
  settle = () => this.open?.run();
}

/** The form that a suite stands in. */
export const SuiteForm = createContext<FormObject | undefined>(undefined);

/** A question whose answer the form waits for before it is handed in, because the user cannot fill in that row. */
export function useQuestion() {
  const form = useContext(SuiteForm);
  const [question] = useState(() => new Question());
  useEffect(() => {
    form?.questions.add(question);
    return () => {
      form?.questions.delete(question);
      question.drop();
    };
  }, [form, question]);
  return question;
}
