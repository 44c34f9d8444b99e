import {
  type AuditRecord,
  AuditStatus,
  type AuditStepNode,
  AuditTaskType,
  type FlowTask,
  type FlowTaskCandidate,
  LocalAuditNodeStatus,
  LocalAuditNodeType,
  type Time,
} from '../../services/approvals/AuditDetailInterFace';
import { formatTime } from '../record/formatters';

const nodeStatus: Partial<Record<AuditStatus, LocalAuditNodeStatus>> = {
  [AuditStatus.CREATED]: LocalAuditNodeStatus.WAIT,
  [AuditStatus.PENDING]: LocalAuditNodeStatus.DOING,
  [AuditStatus.APPROVED]: LocalAuditNodeStatus.SUCCESS,
  [AuditStatus.REJECTED]: LocalAuditNodeStatus.ERROR,
  [AuditStatus.CANCEL]: LocalAuditNodeStatus.TODO,
};

export const getAuditStatus = (status?: `${AuditStatus}`) => nodeStatus[status as AuditStatus] ?? LocalAuditNodeStatus.DEFAULT;

const nodeType: Partial<Record<AuditTaskType, LocalAuditNodeType>> = {
  [AuditTaskType.OR]: LocalAuditNodeType.OR_SIGN,
  [AuditTaskType.COPY]: LocalAuditNodeType.COPY,
  [AuditTaskType.AND]: LocalAuditNodeType.AND_SIGN,
  [AuditTaskType.ONE]: LocalAuditNodeType.ONE_SIGN,
};

const hasDecided = ({ status }: FlowTaskCandidate) => status === AuditStatus.APPROVED || status === AuditStatus.REJECTED;

/** The decision of one candidate as a task of its own. */
const decisionOf = (task: FlowTask, candidate: FlowTaskCandidate): FlowTask => ({
  ...task,
  taskType: AuditTaskType.ONE,
  claimTime: candidate.claimTime,
  status: candidate.status,
  candidateList: [candidate],
});

/** Makes the steps of the timeline from the tasks of an approval. */
export class AuditStepDataUtil {
  static createInitiatorNode(createdAt: Time, startUserName?: string): AuditStepNode {
    return {
      type: LocalAuditNodeType.INITIATOR,
      status: LocalAuditNodeStatus.SUCCESS,
      members: [{ name: startUserName ?? '' }],
      time: formatTime(createdAt),
    };
  }

  static createCancelNode(startUserName?: string): AuditStepNode {
    return { type: LocalAuditNodeType.CANCEL, status: LocalAuditNodeStatus.TODO, members: [{ name: startUserName ?? '' }] };
  }

  static formatFlowTaskToNode({ taskType, status, claimTime, candidateList }: FlowTask): AuditStepNode {
    const candidates = candidateList ?? [];
    const remark = candidates.find((candidate) => candidate.remark)?.remark;
    const sharePersonList = candidates.find((candidate) => candidate.sharePersonList)?.sharePersonList;
    const isWithdrawn = status === AuditStatus.CANCEL;
    return {
      type: isWithdrawn ? LocalAuditNodeType.CANCEL : (nodeType[taskType as AuditTaskType] ?? LocalAuditNodeType.DEFAULT),
      status: getAuditStatus(status),
      members: candidates.map(({ userName }) => ({ name: userName ?? '' })),
      time: formatTime(claimTime),
      ...(remark && { remark }),
      ...(sharePersonList && { sharePersonList }),
    };
  }

  /** One decision settles this step, so only the person who decided is shown. */
  static formatOrSignNode(task: FlowTask) {
    const decider = task.candidateList?.find(hasDecided);
    return AuditStepDataUtil.formatFlowTaskToNode(decider ? decisionOf(task, decider) : task);
  }

  /** Everybody who has decided gets a step of their own. Those who haven't are shown together in the last one. */
  static formatAndSignNode(task: FlowTask) {
    const { candidateList } = task;
    if (!candidateList) return [AuditStepDataUtil.formatFlowTaskToNode(task)];
    const tasks = candidateList.filter(hasDecided).map((candidate) => decisionOf(task, candidate));
    const waiting = candidateList.filter((candidate) => !hasDecided(candidate));
    if (waiting.length) tasks.push({ ...task, candidateList: waiting });
    return tasks.map(AuditStepDataUtil.formatFlowTaskToNode);
  }
}

const nodesOf = (task: FlowTask) => {
  if (task.taskType === AuditTaskType.AND) return AuditStepDataUtil.formatAndSignNode(task);
  if (task.taskType === AuditTaskType.OR) return [AuditStepDataUtil.formatOrSignNode(task)];
  return [AuditStepDataUtil.formatFlowTaskToNode(task)];
};

/** The steps of a record: after a withdrawal the task that was under way is the last. */
export function stepsOf({ flowTaskList, status, createdAt, startUserName }: AuditRecord): AuditStepNode[] {
  if (!flowTaskList) return [];
  const initiator = AuditStepDataUtil.createInitiatorNode(createdAt, startUserName);
  const withdrawnAt = status === AuditStatus.CANCEL ? flowTaskList.findIndex((task) => task.status === AuditStatus.PENDING) : -1;
  if (withdrawnAt < 0) return [initiator, ...flowTaskList.flatMap(nodesOf)];
  return [initiator, ...flowTaskList.slice(0, withdrawnAt).flatMap(nodesOf), AuditStepDataUtil.createCancelNode(startUserName)];
}
