import { isAxiosError } from 'axios';
import type { Refusal } from '../../services/http/refusal';
import { tellRefusal } from '../../services/http/tellRefusal';
import { runOnce } from '../loading/attempt';
import { ModalAlert, ModalType } from './ModalAlert';

/** Without an answer nobody knows whether the platform has done it. */
export type Outcome = 'done' | 'refused' | 'unanswered';

/** A message that needs an answer. */
export const alertText = (content: string, onPress?: () => void) =>
  ModalAlert({ type: ModalType.onlyOne, content, confirmStr: '知道了', onPress });

/** Like `attempt`, but says in an alert why the platform refused: the reason has to be read. */
export async function tryOrAlert(text: string, change: () => Promise<unknown>, onRead?: () => void): Promise<Outcome> {
  let outcome: Outcome = 'refused';
  const isDone = await runOnce(text, change, (error) => {
    const message = isAxiosError<Refusal>(error) && error.response?.data?.message;
    if (message) return alertText(message, onRead);
    outcome = 'unanswered';
    tellRefusal(error);
  });
  return isDone ? 'done' : outcome;
}
