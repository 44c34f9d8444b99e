import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import type { FlowTask } from '../../app/services/approvals/AuditDetailInterFace';
import type { School } from '../school';
import type { Approval } from '../school/approvals';
import { approvalFunctions } from '../school/approvals/functions';
import { organisationsOf } from '../school/membership';
import { perWorld, type World } from '../world';
import { type WorkNotice, workNotices } from '.';
import { noticesOfBacklog } from './personnel';

export interface DatedNotice {
  /** The notice's identity, by which it is sent only once. */
  id: string;
  at: number;
  notice: WorkNotice;
}

type Said = Pick<WorkNotice, 'functionName' | 'title' | 'alert'> & Partial<WorkNotice>;

/** The function whose right opens the approval. */
const functionName = (id: string) => approvalFunctions.functions.find((entry) => entry.id === id)!.name;

const timeOf = (time?: string | number) => (time ? new Date(time).getTime() : undefined);

/** Everything that an approval has told so far: to those who were asked, who got a copy or to whom it was shown, and to its applicant. */
export function noticesOfApproval(school: School, approval: Approval) {
  const { formId, tenantId, procId, name, status, startUserId, startUserName, createdAt, flowTaskList = [] } = approval;
  const notices: DatedNotice[] = [];
  const placesOf = (userId: string) => organisationsOf(school, userId).filter((org) => org.tenantId === tenantId);
  // An applicant who has left works nowhere any more, but their request goes on.
  const home = placesOf(startUserId).at(0);
  const about = [`申请人：${startUserName}`, `审批编号：${procId}`];

  function tell(to: string, at: number, key: string, said: Said) {
    const places = placesOf(to);
    // People who work in the campus get the notice as its staff.
    const org = places.find(({ id }) => id === home?.id) ?? places[0];
    if (!org) return;
    const notice: WorkNotice = {
      to,
      orgId: org.id,
      workType: MessageWorkType.CHECK_DETAIL,
      category: MessageCategoryType.AUDIT,
      icon: 'approvals',
      functionParam: { formId, tenantId },
      ...said,
    };
    notices.push({ id: `${formId}-${key}-${to}`, at, notice });
  }

  function tellOfTask({ taskId, taskType, candidateList = [] }: FlowTask, askedAt: number, decidedAt: number) {
    for (const { userId, status: decision, sharePersonList = [] } of candidateList) {
      if (taskType === 'copy') {
        tell(userId, decidedAt, taskId, { functionName: functionName('CcMe'), functionId: 'copyMe', title: name, alert: about });
        continue;
      }
      const asked = { functionName: functionName('MyPending'), title: name, alert: about };
      const isOpen = decision === 'approving';
      tell(userId, askedAt, taskId, {
        ...asked,
        functionId: 'myPending',
        workType: MessageWorkType.REMIND_LATER,
        isRead: !isOpen || status !== 'pending',
      });
      if (isOpen && status === 'cancel')
        tell(userId, decidedAt + 1, 'cancel', { ...asked, title: `${name}已撤销`, workType: MessageWorkType.READ_ONLY });
      for (const reader of sharePersonList)
        tell(reader.userId!, decidedAt, `${taskId}-share`, {
          functionName: functionName('ShareMe'),
          functionId: 'shareMe',
          title: name,
          alert: about,
        });
    }
  }

  let at = timeOf(createdAt)!;
  for (const task of flowTaskList) {
    if (task.status === 'created') continue;
    const decidedAt = timeOf(task.claimTime) ?? at;
    tellOfTask(task, at, decidedAt);
    at = decidedAt;
  }
  if (flowTaskList.length && (status === 'approved' || status === 'rejected')) {
    const isAgreed = status === 'approved';
    const decisions = flowTaskList.flatMap(({ candidateList = [] }) => candidateList);
    const remark = decisions.findLast((person) => person.claimTime)?.remark;
    tell(startUserId, at, 'result', {
      functionName: functionName('MyApplication'),
      functionId: isAgreed ? 'mineApproveAgree' : 'mineApproveRefuse',
      title: `${name}${isAgreed ? '已通过' : '被拒绝'}`,
      alert: [`审批编号：${procId}`, ...(remark ? [`审批意见：${remark}`] : [])],
    });
  }
  return notices;
}

/** Ids of what approvals have told already. */
export const toldOfApprovals = perWorld(() => new Set<string>());

/** Call this after each change of an approval. It sends the notices that have not been sent yet. */
export function tellOfApproval(world: World, approval: Approval) {
  const told = toldOfApprovals(world);
  for (const { id, notice } of [...noticesOfApproval(world.school, approval), ...noticesOfBacklog(world.school, approval)]) {
    if (told.has(id)) continue;
    told.add(id);
    workNotices(world).tell(notice, { id });
  }
}
