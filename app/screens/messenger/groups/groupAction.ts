import { awaitConnection } from '../../../im/IMConnectionMonitor';
import { ToldAlready } from '../../../services/http/refusal';
import { tellRefusal } from '../../../services/http/tellRefusal';
import { notice } from '../../../services/notices/notice';
import { run } from '../../../ui/loading/attempt';
import { showLoading } from '../../../ui/loading/loading';

/** Ends an action that cannot be done, and says why. */
export function refuse(reason: string): never {
  notice.fail(reason);
  throw new ToldAlready();
}

/**
 * Runs an action on a group, and covers the screen meanwhile. Without a link the user is told. After other failures the screen keeps showing
 * the old state. Repeated taps are ignored while the action runs. Gives false after a failure.
 */
export function groupAction<Arguments extends unknown[]>(act: (...values: Arguments) => Promise<unknown>) {
  const underWay = new Set<unknown>();
  return async (...values: Arguments) => {
    const [subject] = values;
    if (underWay.has(subject)) return;
    underWay.add(subject);
    const work = () => awaitConnection().then(() => act(...values));
    const isDone = await run(work, showLoading(), (error) => {
      console.log('[groups]', error);
      tellRefusal(error);
    });
    underWay.delete(subject);
    return isDone;
  };
}
