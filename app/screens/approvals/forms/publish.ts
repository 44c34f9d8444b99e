import type { FormFillResult } from '../../../forms/write/contract';
import type { screenOf } from '../../../navigation/NavigationService';
import { AuditApi } from '../../../services/approvals/AuditApi';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { FormApi, type FormSubmission } from '../../../services/approvals/FormApi';
import { isRefused } from '../../../services/http/refusal';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { tellRefusal } from '../../../services/http/tellRefusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import { isOwnName } from '../../../services/session/userInfo';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { run } from '../../../ui/loading/attempt';
import { showLoading, showSuccess } from '../../../ui/loading/loading';
import { type FormPageParams, submissionOf } from './submission';

const REFUSAL_SECONDS = 1;
const NEWEST = 20;

const recordRoutes: string[] = Object.values(CustomerRecordRoute);

/**
 * The newest forms that were submitted for the same record, or, without a record, by the user. Whoever may submit a form but not see earlier
 * ones isn't told of that.
 */
async function submittedLike({ parentId, routeId, recordId }: Partial<FormPageParams>) {
  if (!routeId) return (await AuditApi.getMineAuditList({}, 1, NEWEST, 'refused')).data.map(({ formId: id }) => ({ id }));
  const { data } = await FormApi.getRecodeList({ funcSecondId: parentId, funcSubId: routeId, recordId }, 1, NEWEST, 'refused');
  return data.filter(({ userName }) => isOwnName(userName)).map(({ formId: id }) => ({ id }));
}

/** Whether a record holds everything that was filled in. It may hold more, such as its number. */
async function holds(formId: string, { formValue }: FormSubmission) {
  const { body } = await AuditApi.getAuditedDetail({ formId });
  const stored: object[] = JSON.parse(body);
  return formValue.every((item) => stored.some((one) => says(one, item)));
}

/** Returns the function that submits a form and closes its page. After a failure everything stays as it was filled in. */
export function publisher(params: Partial<FormPageParams>, page: Pick<ReturnType<typeof screenOf>, 'goBack' | 'replaceBy'>) {
  const { routeId = '', callBack } = params;
  /** The user may not see earlier forms, so nobody can look for a lost one. */
  let isHidden = false;
  const look = async () => {
    try {
      return await submittedLike(params);
    } catch (error) {
      if (!isRefused(error)) throw error;
      isHidden = true;
      return [];
    }
  };
  const sending = new SentOnce({
    submit: FormApi.publishForm,
    list: look,
    isSame: ({ id }, submission: FormSubmission) => holds(id, submission),
  });

  const tell = (submission: FormSubmission) => {
    if (recordRoutes.includes(routeId)) emitAppEvent(`refresh${routeId as CustomerRecordRoute}`);
    callBack?.(submission);
  };

  const openFirst = ({ id: formId }: { id: string }, first: FormSubmission) => {
    tell(first);
    page.replaceBy('AuditDetailScreen', { formId, type: routeId ? FormDetailNavigateType.RECORD : FormDetailNavigateType.MINE_APPROVE });
  };

  /** A form on which nobody decides appears in no list. After a lost reply only the user can tell whether to send it again. */
  let isInDoubt = false;

  const publish = async (submission: FormSubmission) => {
    const isListed = !!routeId || submission.tasks.length > 0;
    const send = () => (isListed ? sending.send(submission, openFirst) : FormApi.publishForm(submission));
    const isSent = await run(send, showLoading('提交中...'), (error) => {
      isInDoubt = (!isListed || isHidden) && !isRefused(error);
      tellRefusal(error, REFUSAL_SECONDS, page.goBack);
    });
    if (!isSent) return;
    await showSuccess('提交成功');
    tell(submission);
    page.goBack();
  };

  return (result: FormFillResult) => {
    const submission = { ...submissionOf(params, result), suiteType: result.suiteType };
    if (!isInDoubt) return publish(submission);
    ModalAlert({ content: '上次提交没有收到答复，可能已经成功，确定再提交一次吗？', onPress: () => void publish(submission) });
  };
}
