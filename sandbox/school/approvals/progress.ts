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
