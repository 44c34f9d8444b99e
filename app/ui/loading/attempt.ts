import { tellRefusal } from '../../services/http/tellRefusal';
import { screens } from '../window/screens';
import { showLoading, showLoadingLate } from './loading';
import { followed, mayBeSent, type Once } from './once';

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

let changes = 0;

/** How many changes the user has sent. What was loaded before the last one may be old. */
export const countChanges = () => changes;

const underWay = new Set<{ text: string; isInFront: () => boolean }>();

/**
 * Covers the screen and runs work that changes something, unless the same is under way there: phones can hand over a second tap before they
 * have drawn the cover.
 */
export async function runOnce(text: string, work: Work, onFailure: (error: unknown) => void, once?: Once) {
  if ([...underWay].some((other) => other.text === text && other.isInFront())) return false;
  const thing = { text, isInFront: screens.screenInFront().isInFront };
  underWay.add(thing);
  try {
    if (once && !(await mayBeSent(once))) return false;
    return await run(once ? () => followed(once, work) : work, showLoading(text), onFailure);
  } finally {
    underWay.delete(thing);
    changes++;
  }
}

/**
 * Runs service calls that change something: the screen is covered meanwhile. Returns false when one failed; the user has then been told why.
 * A second tap gets false, too, and changes nothing. With `once` the user decides after a lost reply whether to send it again.
 */
export const attempt = (text: string, work: Work, once?: Once) => runOnce(text, work, tellRefusal, once);

/** Runs calls that only load. The toast appears only if they take a while. Returns false when one failed; the user has then been told why. */
export const LazyRequest = (request: Work, text?: string, onError?: (error: unknown) => void) =>
  run(request, showLoadingLate(text), (error) => {
    console.log('[LazyRequest]', error);
    tellRefusal(error);
    onError?.(error);
  });
