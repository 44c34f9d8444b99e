import type { AuditOpinionType, FlowTask, FlowTaskCandidate } from '../../../app/services/approvals/AuditDetailInterFace';
import type { Approval } from '.';

/** Asks those whose turn it is now, and tells those who only get a copy. When nobody is left to ask, the request is granted. */
export function proceed(approval: Approval) {
  const claimTime = new Date().toISOString();
  for (const task of approval.flowTaskList ?? []) {
    if (task.status !== 'created') continue;
    if (task.taskType === 'copy') {
      Object.assign(task, { status: 'approved', claimTime });
      continue;
    }
    task.status = 'pending';
    for (const candidate of task.candidateList!) candidate.status = 'approving';
    return;
  }
  approval.status = 'approved';
}

export interface Decision extends Pick<FlowTaskCandidate, 'remark' | 'sharePersonList'> {
  status: `${AuditOpinionType}`;
}

/** A joint step waits for everybody; any other is settled by the first decision. */
export function decide(approval: Approval, task: FlowTask, decider: FlowTaskCandidate, decision: Decision) {
  const claimTime = new Date().toISOString();
  const candidates = task.candidateList!;
  Object.assign(decider, decision, { claimTime });
  const readers = decision.sharePersonList?.map(({ userId }) => userId);
  approval.readBy = approval.readBy.filter((userId) => !readers?.includes(userId));

  if (task.taskType === 'and' && candidates.some(({ status }) => status === 'approving')) return;
  for (const candidate of candidates) if (candidate.status === 'approving') candidate.status = '';
  const isRefused = candidates.some(({ status }) => status === 'rejected');
  Object.assign(task, { status: isRefused ? 'rejected' : 'approved', claimTime });
  if (isRefused) approval.status = 'rejected';
  else proceed(approval);
}

/** The step that was under way stays as it was: the record shows how far it had come. */
export function withdraw(approval: Approval) {
  Object.assign(approval, { status: 'cancel', withdrawnAt: new Date().toISOString() });
}
