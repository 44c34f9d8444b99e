import type { FormFillResult } from '../../../forms/write/contract';
import type { screenOf } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AuditApi } from '../../../services/approvals/AuditApi';
import { FormApi, type FormSubmission } from '../../../services/approvals/FormApi';
import { notice } from '../../../services/notice';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import { SentOnce } from '../../../services/SentOnce';
import { tellRefusal } from '../../../services/tellRefusal';
import { showLoading, showSuccess } from '../../../ui/loading';
import { type FormPageParams, submissionOf } from './submission';

const REFUSAL_SECONDS = 1;
const NEWEST = 20;

const recordRoutes: string[] = Object.values(CustomerRecordRoute);

/** The newest forms that the user has submitted for the same record, or, without a record, for themselves. */
async function submittedLike({ parentId, routeId, recordId }: Partial<FormPageParams>) {
  if (!routeId) return (await AuditApi.getMineAuditList({}, 1, NEWEST)).data.map(({ formId: id }) => ({ id }));
  const { data } = await FormApi.getRecodeList({ funcSecondId: parentId, funcSubId: routeId, recordId }, 1, NEWEST);
  return data.filter(({ userName }) => userName === userInfo?.name).map(({ formId: id }) => ({ id }));
}

/** Makes what submits a form and closes its page; on a failure everything stays as it was filled in. */
export function publisher(params: Partial<FormPageParams>, page: Pick<ReturnType<typeof screenOf>, 'goBack'>) {
  let sent: FormSubmission | undefined;
  const sending = new SentOnce(
    () => submittedLike(params),
    () => sent,
  );

  return async (result: FormFillResult) => {
    const submission = { ...submissionOf(params, result), suiteType: result.suiteType };
    const removeToast = showLoading('提交中...');
    let taken: FormSubmission | undefined;
    try {
      taken = await sending.send(async () => {
        sent = submission;
        await FormApi.publishForm(submission);
        return submission;
      });
    } catch (error) {
      return tellRefusal(error, REFUSAL_SECONDS, page.goBack);
    } finally {
      removeToast();
    }
    // The reply to an earlier try got lost, and the form may have been changed since.
    if (JSON.stringify(taken) === JSON.stringify(submission)) await showSuccess('提交成功');
    else notice.text('上次填写的内容已提交，如需修改请撤销后重新填写');
    const { routeId = '', callBack } = params;
    if (recordRoutes.includes(routeId)) emitAppEvent(`refresh${routeId as CustomerRecordRoute}`);
    callBack?.(taken!);
    page.goBack();
  };
}
