import type { FormFillResult } from '../../../forms/write/contract';
import type { screenOf } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { FormApi } from '../../../services/approvals/FormApi';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import { tellRefusal } from '../../../services/tellRefusal';
import { showSuccess } from '../../../ui/attempt';
import { showLoading } from '../../../ui/loading';
import { type FormPageParams, submissionOf } from './submission';

const REFUSAL_SECONDS = 1;

const recordRoutes: string[] = Object.values(CustomerRecordRoute);

/** Submits a form and closes its page; on a failure everything stays as it was filled in. */
export async function publish(params: Partial<FormPageParams>, result: FormFillResult, page: Pick<ReturnType<typeof screenOf>, 'goBack'>) {
  const submission = { ...submissionOf(params, result), suiteType: result.suiteType };
  const removeToast = showLoading('提交中...');
  try {
    await FormApi.publishForm(submission);
  } catch (error) {
    return tellRefusal(error, REFUSAL_SECONDS, page.goBack);
  } finally {
    removeToast();
  }
  await showSuccess('提交成功');
  const { routeId = '', callBack } = params;
  if (recordRoutes.includes(routeId)) emitAppEvent(`refresh${routeId as CustomerRecordRoute}`);
  callBack?.(submission);
  page.goBack();
}
