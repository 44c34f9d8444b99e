import { attempt } from '../ui/loading/attempt';
import { showSuccess } from '../ui/loading/loading';
import { isInDoubt, type Once } from '../ui/loading/once';
import { screenInFront, type screenOf } from './NavigationService';

type Screen = ReturnType<typeof screenOf>;

interface Sending {
  /** The toast while it is sent. */
  working: string;
  send: (screen: Screen) => Promise<unknown>;
  /** For what must not be made twice: after a lost reply the user decides whether to send it again. */
  once?: Once;
  /** The message of success. */
  done?: string;
  /** Tells other screens of the change, also of one that may have been made. */
  tell?: () => void;
  /** Where the user goes then. Without it the screen closes. */
  close?: (screen: Screen) => unknown;
}

/**
 * Sends what the screen in front was opened for, and closes that screen, even if the user has gone on to another one. Returns false when it
 * failed; the user has then been told why.
 */
export async function sendAndClose({ working, send, once, done, tell, close = (screen) => screen.goBack() }: Sending) {
  const screen = screenInFront();
  if (!(await attempt(working, () => send(screen), once))) {
    if (once && isInDoubt(once.subject)) tell?.();
    return false;
  }
  tell?.();
  if (done) await showSuccess(done);
  await close(screen);
  return true;
}
