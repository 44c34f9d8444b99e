import { isAxiosError } from 'axios';
import { notice } from './notice';
import { type Refusal, ResponseErrorCode, ToldAlready } from './refusal';

/** Shows the reason of a refusal that the HTTP client leaves to the page. All other failures have been shown by the client. */
export function tellRefusal(error: unknown, seconds?: number, onClose?: () => void) {
  if (error instanceof ToldAlready) return;
  if (!isAxiosError<Refusal>(error)) throw error;
  const refusal = error.response?.data;
  if (refusal?.code === ResponseErrorCode.PAGE_HANDLE) notice.text(refusal.message, seconds, onClose);
}
