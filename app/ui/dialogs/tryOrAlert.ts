import { isAxiosError } from 'axios';
import type { Refusal } from '../../services/http/refusal';
import { tellRefusal } from '../../services/http/tellRefusal';
import { run } from '../loading/attempt';
import { showLoading } from '../loading/loading';
import { ModalAlert, ModalType } from './ModalAlert';

/** Without an answer nobody knows whether the platform has done it. */
export type Outcome = 'done' | 'refused' | 'unanswered';

/** A message that needs an answer. */
export const alertText = (content: string, onPress?: () => void) =>
  ModalAlert({ type: ModalType.onlyOne, content, confirmStr: '知道了', onPress });

/** Like `attempt`, but says in an alert why the platform refused: the reason has to be read. */
export async function tryOrAlert(text: string, change: () => Promise<unknown>, onRead?: () => void): Promise<Outcome> {
  let outcome: Outcome = 'done';
  await run(change, showLoading(text), (error) => {
    const message = isAxiosError<Refusal>(error) && error.response?.data?.message;
    outcome = message ? 'refused' : 'unanswered';
    if (message) alertText(message, onRead);
    else tellRefusal(error);
  });
  return outcome;
}
