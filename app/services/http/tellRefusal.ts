import { isAxiosError } from 'axios';
import { notice } from '../notices/notice';
import { RecordGone, type Refusal, ResponseErrorCode } from './refusal';

/** The script engine's own errors. Services refuse with errors of other kinds. */
const FAULTS = [TypeError, ReferenceError, RangeError, SyntaxError];

/**
 * To be called when a call has failed. It shows the reason of a refusal that the HTTP client leaves to the page; the client has shown all
 * others. A fault of the script itself goes to the error reports. Returns whether the page had a reason to show.
 */
export function tellRefusal(error: unknown, seconds?: number, onClose?: () => void) {
  const refusal = isAxiosError<Refusal>(error) ? error.response?.data : undefined;
  const isLeftToPage = refusal?.code === ResponseErrorCode.PAGE_HANDLE;
  if (isLeftToPage) notice.text(refusal.message, seconds, onClose);
  else if (error instanceof RecordGone) notice.text('内容已不存在，可能已被删除', seconds, onClose);
  else if (FAULTS.some((Fault) => error instanceof Fault)) void Promise.reject(error);
  return isLeftToPage;
}
