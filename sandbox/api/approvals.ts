import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { AuditRecord } from '../../app/services/AuditDetailInterFace';
import { ResponseErrorCode } from '../../app/services/refusal';
import { storage } from '../objectStorage';
import { organisationsOf } from '../school/membership';
import { perWorld } from '../world';
import { Refused, type Call, type Endpoints } from './endpoint';

/** The files that the seeded records name; their addresses begin where the caller reached the sandbox. */
const withFiles = perWorld((world) => {
  for (const name of ['certificate', 'receipt', 'hall']) {
    const content = readFileSync(join(__dirname, `../school/approvals/${name}.jpg`));
    storage(world).files.set(`approvals/${name}.jpg`, { content, type: 'image/jpeg', isPrivate: false });
  }
  return world;
});

const approvalOf = ({ world, user }: Call, isAsked: (approval: { formId: string; procId?: string }) => boolean) => {
  const { school } = withFiles(world);
  const approval = school.approvals.find(isAsked);
  const isColleague = organisationsOf(school, user.userId).some(({ tenantId }) => tenantId === approval?.tenantId);
  if (!approval || !isColleague) throw new Refused('该审批不存在');
  return approval;
};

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

  /** Whoever may not withdraw reads why and stays; when there is nothing left to withdraw the page closes. */
  'GET api-hz/flow/approve/cancel'(call: Call<unknown, { procId: string }>) {
    const approval = approvalOf(call, ({ procId }) => procId !== undefined && procId === call.query.procId);
    if (approval.startUserId !== call.user.userId) return { code: ResponseErrorCode.USER_ALERT, message: '只有发起人可以撤销' };
    if (approval.status !== 'pending') throw new Refused('该审批已结束，无法撤销', ResponseErrorCode.PAGE_HANDLE);
    approval.status = 'cancel';
    return {};
  },
};
