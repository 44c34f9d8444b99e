import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AuditOpinion, OperationResult } from '../../../app/services/approvals/AuditApi';
import type { AuditRecord, FlowTask } from '../../../app/services/approvals/AuditDetailInterFace';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { storage } from '../../objectStorage';
import type { Approval } from '../../school/approvals';
import { decide, withdraw } from '../../school/approvals/progress';
import { contentOf } from '../../school/cloud-disk/contents';
import { organisationsOf } from '../../school/membership';
import { tellOfApproval } from '../../workNotices/approvals';
import { perWorld } from '../../world';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { peopleOf } from '../names';

/** Stores the files that the seeded records refer to. Their addresses are completed with the address that the caller used. */
const withFiles = perWorld((world) => {
  for (const name of ['certificate', 'receipt', 'hall']) {
    const content = readFileSync(join(__dirname, `../../school/approvals/${name}.jpg`));
    storage(world).files.set(`approvals/${name}.jpg`, { content, type: 'image/jpeg', isPrivate: false });
  }
  for (const name of ['lecture-1', 'lecture-2'])
    storage(world).files.set(`approvals/${name}.docx`, {
      content: contentOf('exam.docx'),
      type: 'application/octet-stream',
      isPrivate: false,
    });
  return world;
});

const approvalOf = ({ world, user }: Call, isAsked: (approval: { formId: string; procId?: string }) => boolean) => {
  const { school } = withFiles(world);
  const approval = school.approvals.find(isAsked);
  const isColleague = organisationsOf(school, user.userId).some(({ tenantId }) => tenantId === approval?.tenantId);
  if (!approval || !isColleague) throw new Refused('该审批不存在');
  return approval;
};

const LONGEST_OPINION = 50;

const refusal = (message: string): OperationResult => ({ code: ResponseErrorCode.USER_ALERT, message });

/** Why this person cannot decide on the approval. Undefined if they can. */
function objectionTo({ status, startUserName }: Approval, task: FlowTask | undefined, userId: string) {
  const own = task?.candidateList?.find((candidate) => candidate.userId === userId);
  if (!task || !own) return '您不是该审批的审批人';
  if (own.claimTime) return '您已处理过该审批';
  if (status === 'cancel') return `${startUserName}已撤销该申请`;
  if (task.status === 'pending') return undefined;
  const decider = task.candidateList!.find(({ claimTime }) => claimTime);
  if (decider) return `该审批已由${decider.userName}处理`;
  return status === 'pending' ? '还没有轮到您审批' : '该审批已结束';
}

export const approvals: Endpoints = {
  'GET api-hz/form/getRecord'(call: Call<unknown, { formId: string; detailType?: 'copy' | 'share' }>): AuditRecord {
    const approval = approvalOf(call, ({ formId }) => formId === call.query.formId);
    const { body, formBody, name, procId, status, createdAt, startUserName, flowTaskList, readBy } = approval;
    const isShown = call.query.detailType !== undefined;
    if (isShown && !readBy.includes(call.user.userId)) readBy.push(call.user.userId);
    return {
      name,
      procId,
      status,
      createdAt,
      startUserName,
      flowTaskList,
      body: JSON.stringify(body).replaceAll('"/files/', `"${call.origin}/files/`),
      formBody: JSON.stringify(formBody),
    };
  },

  /** Only the person whose turn it is can decide. */
  'POST api-hz/flow/approve/task'(call: Call<AuditOpinion>): OperationResult {
    const { user, world, body } = call;
    const { procId, taskId, status, remark = '', sharePersonList = [] } = body;
    const approval = approvalOf(call, (asked) => procId !== undefined && asked.procId === procId);
    const task = approval.flowTaskList?.find((one) => one.taskId === taskId && one.taskType !== 'copy');
    const objection = objectionTo(approval, task, user.userId);
    // The app's page itself shows the message when the applicant has withdrawn the request.
    if (objection && approval.status === 'cancel') throw new Refused(objection, ResponseErrorCode.PAGE_HANDLE);
    if (objection) return refusal(objection);
    if (status !== 'approved' && status !== 'rejected') return refusal('请选择同意或拒绝');
    if (task!.approveOpinion && !remark.trim()) return refusal('请填写审批意见');
    if ([...remark].length > LONGEST_OPINION) return refusal(`审批意见不能超过${LONGEST_OPINION}个字`);
    const readers = peopleOf(call).filter(
      ({ userId }) =>
        sharePersonList.includes(userId) && organisationsOf(world.school, userId).some(({ tenantId }) => tenantId === approval.tenantId),
    );
    decide(
      approval,
      task!,
      task!.candidateList!.find(({ userId }) => userId === user.userId)!,
      {
        status,
        ...(remark && { remark }),
        ...(readers.length && { sharePersonList: readers.map(({ userId, name }) => ({ userId, userName: name })) }),
      },
    );
    tellOfApproval(world, approval);
    return {};
  },

  /** The app shows a refusal with a `code` and stays on the page; a thrown one also closes the page. */
  'GET api-hz/flow/approve/cancel'(call: Call<unknown, { procId: string }>) {
    const approval = approvalOf(call, ({ procId }) => procId !== undefined && procId === call.query.procId);
    if (approval.startUserId !== call.user.userId) return { code: ResponseErrorCode.USER_ALERT, message: '只有发起人可以撤销' };
    if (approval.status !== 'pending') throw new Refused('该审批已结束，无法撤销', ResponseErrorCode.PAGE_HANDLE);
    withdraw(approval);
    tellOfApproval(call.world, approval);
    return {};
  },
};
