import { perWorld } from './world';

/** What the test page can do to the next calls. */
export interface Failure {
  /** Part of the path that must fail; every path when it is empty. */
  path: string;
  status: number;
  body: unknown;
  times: number;
  /** Cuts the connection instead of answering. */
  drop?: boolean;
}

export const control = perWorld(() => ({ failures: [] as Failure[], delay: 0 }));
