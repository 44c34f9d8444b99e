import { isAxiosError } from 'axios';
import { notice } from './notice';
import { ResponseErrorCode, type Refusal } from './refusal';

/** Says why a call was refused where only the page is told; of any other failure the client has told already. */
export function tellRefusal(error: unknown, seconds?: number, onClose?: () => void) {
  if (!isAxiosError<Refusal>(error)) throw error;
  const refusal = error.response?.data;
  if (refusal?.code === ResponseErrorCode.PAGE_HANDLE) notice.text(refusal.message, seconds, onClose);
}
