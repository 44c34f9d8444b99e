import { isAxiosError } from 'axios';
import type { Refusal } from '../services/refusal';
import { showLoading } from './loading';
import { ModalAlert, ModalType } from './ModalAlert';

/** Without an answer nobody knows whether the platform has done it. */
export type Outcome = 'done' | 'refused' | 'unanswered';

/** A message that needs an answer. */
export const alertText = (content: string, onPress?: () => void) =>
  ModalAlert({ type: ModalType.onlyOne, content, confirmStr: '知道了', onPress });

/** Asks the platform for a change, and says in an alert why it was refused. */
export async function tryOrAlert(text: string, change: () => Promise<unknown>, onRead?: () => void): Promise<Outcome> {
  const removeToast = showLoading(text);
  try {
    await change();
    return 'done';
  } catch (error) {
    if (!isAxiosError<Refusal>(error)) throw error;
    const message = error.response?.data?.message;
    if (!message) return 'unanswered';
    alertText(message, onRead);
    return 'refused';
  } finally {
    removeToast();
  }
}
