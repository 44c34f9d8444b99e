import { isAxiosError } from 'axios';
import type { Refusal } from '../../services/http/refusal';
import { tellRefusal } from '../../services/http/tellRefusal';
import { runOnce } from '../loading/attempt';
import type { Once } from '../loading/once';
import { ModalAlert, ModalType } from './ModalAlert';

/** Without an answer nobody knows whether the platform has done it. */
export type Outcome = 'done' | 'refused' | 'unanswered';

/** A message that needs an answer. */
export const alertText = (content: string, onPress?: () => void) =>
  ModalAlert({ type: ModalType.onlyOne, content, confirmStr: '知道了', onPress });

/** Like `attempt`, but says in an alert why the platform refused: the reason has to be read. */
export async function tryOrAlert(text: string, change: () => Promise<unknown>, onRead?: () => void, once?: Once): Promise<Outcome> {
  let outcome: Outcome = 'refused';
  const tell = (error: unknown) => {
    const message = isAxiosError<Refusal>(error) && error.response?.data?.message;
    if (message) return alertText(message, onRead);
    outcome = 'unanswered';
    tellRefusal(error);
  };
  const isDone = await runOnce(text, change, tell, once);
  return isDone ? 'done' : outcome;
}
