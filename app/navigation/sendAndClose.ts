import { attempt } from '../ui/loading/attempt';
import { showSuccess } from '../ui/loading/loading';
import type { Once } from '../ui/loading/once';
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
  /** Brings other screens up to date, also after a failure: somebody else may have been quicker, or only the reply got lost. */
  tell?: (isDone: boolean) => void;
  /** Where the user goes then. Without it the screen closes. */
  close?: (screen: Screen) => unknown;
  /** The screen that was in front at the first tap, if something had to be waited for since. */
  screen?: Screen;
}

/**
 * Sends what the screen in front was opened for, and closes that screen, even if the user has gone on to another one. Returns false when it
 * failed; the user has then been told why.
 */
export async function sendAndClose({
  working,
  send,
  once,
  done,
  tell,
  close = ({ goBack }) => goBack(),
  screen = screenInFront(),
}: Sending) {
  const isDone = await attempt(working, () => send(screen), once);
  tell?.(isDone);
  if (!isDone) return false;
  if (done) await showSuccess(done);
  await close(screen);
  return true;
}

/**
 * Closes a picker and hands its answer over. A tap that comes while the picker is already on its way out does nothing: it would close the form
 * below.
 */
export function handBack(picker: Screen, answer?: () => unknown) {
  if (!picker.isInFront()) return;
  picker.goBack();
  answer?.();
}
