import { tellRefusal } from '../../services/http/tellRefusal';
import { showLoading, showLoadingLate } from './loading';

type Work = () => Promise<unknown>;

/** For work whose failure has to be told in another way than below. Returns whether it succeeded, and never rejects. */
export async function run(work: Work, removeToast: () => void, onFailure: (error: unknown) => void) {
  try {
    await work();
    return true;
  } catch (error) {
    onFailure(error);
    return false;
  } finally {
    removeToast();
  }
}

/** Runs service calls that change something: the screen is covered meanwhile. Returns false when one failed; the user has then been told why. */
export const attempt = (text: string, work: Work) => run(work, showLoading(text), tellRefusal);

/** Runs calls that only load. The toast appears only if they take a while. Returns false when one failed; the user has then been told why. */
export const LazyRequest = (request: Work, text?: string, onError?: (error: unknown) => void) =>
  run(request, showLoadingLate(text), (error) => {
    console.log('[LazyRequest]', error);
    tellRefusal(error);
    onError?.(error);
  });
