import type { FormFillResult } from '../../../forms/write/contract';
import { navigate, openAbove, type screenOf } from '../../../navigation/NavigationService';
import { FormApi, type FormSubmission } from '../../../services/approvals/FormApi';
import { tellRefusal } from '../../../services/http/tellRefusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { CustomerRecordRoute, isFollowRecord } from '../../../services/parents/customerRecords';
import { runOnce } from '../../../ui/loading/attempt';
import { showSuccess } from '../../../ui/loading/loading';
import { isInDoubt } from '../../../ui/loading/once';
import { type FormPageParams, submissionOf } from './submission';

const REFUSAL_SECONDS = 1;

const recordRoutes: string[] = Object.values(CustomerRecordRoute);

/** Opens the list in which a submitted form stands. A form on which nobody decides appears only among the records that it belongs to. */
function lookFor({ routeId, recordId }: Partial<FormPageParams>, { tasks }: FormSubmission) {
  if (recordId && isFollowRecord(routeId)) return () => openAbove('ParentDetailFollowRecordListScreen', { id: recordId, type: routeId });
  return tasks.length ? () => navigate('MyApplication', { AuditType: '我的申请', idType: 'MyApplication' }) : undefined;
}

/** Returns the function that submits a form and closes its page. After a failure everything stays as it was filled in. */
export function publisher(params: Partial<FormPageParams>, page: Pick<ReturnType<typeof screenOf>, 'goBack'>) {
  const { formId, routeId = '', recordId = '', callBack } = params;
  const subject = `form ${formId} ${recordId}`;
  return async (result: FormFillResult) => {
    const submission = { ...submissionOf(params, result), suiteType: result.suiteType };
    const tell = () => {
      if (recordRoutes.includes(routeId)) emitAppEvent(`refresh${routeId as CustomerRecordRoute}`);
      callBack?.(submission);
    };
    const isSent = await runOnce(
      '提交中...',
      () => FormApi.publishForm(submission),
      (error) => tellRefusal(error, REFUSAL_SECONDS, page.goBack),
      { subject, look: lookFor(params, submission) },
    );
    if (!isSent) return void (isInDoubt(subject) && tell());
    await showSuccess('提交成功');
    tell();
    page.goBack();
  };
}
