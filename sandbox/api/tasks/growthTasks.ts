import { ExamResultType } from '../../../app/services/tasks/Exam';
import {
  type GrowUserTask,
  type LatestTask,
  type TaskEvent,
  TaskEventType,
  type TaskFilter,
  TaskFinishStatus,
  type TaskStage,
  TaskStatus,
  type WorkEventDetail,
} from '../../../app/services/tasks/GrowthTask';
import type { GrowEvent, GrowTask } from '../../school/tasks/records';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { mark, paperOf } from './marking';
import { isFinished, isOpen, isStageOpen, latestAttempt, lockOf, progressOf, stageStatus, statusOf, workOn } from './progress';

const ownTasks = ({ world, user }: Call) => world.school.growth.tasks.filter(({ userId }) => userId === user.userId);

/** One of the caller's own events, with its task. */
export function ownEvent(call: Call, id: string) {
  const task = ownTasks(call).find(({ stages }) => stages.flat().some((event) => event.id === id));
  if (!task) throw new Refused('任务不存在');
  return { task, event: task.stages.flat().find((event) => event.id === id)! };
}

/** The same for an event that the caller wants to work on. */
export function openEvent(call: Call, id: string) {
  const { task, event } = ownEvent(call, id);
  if (statusOf(task) === TaskStatus.EXPIRED) throw new Refused('任务已过期');
  if (!isOpen(call.world, task, event)) throw new Refused('请先完成前面的任务');
  return { task, event };
}

function toTask({ world }: Call, task: GrowTask): GrowUserTask {
  const publisher = world.school.people.find(({ userId }) => userId === task.publisher)!;
  return {
    id: task.id,
    taskName: task.name,
    growType: task.kind,
    growStatus: statusOf(task),
    publisher: nameOf({ world }, task.publisher),
    publisherAvatar: publisher.avatar,
    roleName: task.roleName,
    roleLevelName: task.roleLevelName,
    endTime: task.endTime,
    progress: progressOf(world, task),
  };
}

function paperResult({ world }: Call, event: GrowEvent): TaskEvent['paper'] {
  const attempt = latestAttempt(world, event);
  if (!attempt) return { completeStatus: ExamResultType.NotTested };
  const { score, totalScore, completeStatus } = mark(paperOf(event), attempt);
  return { score, totalScore, completeStatus };
}

const toEvent = (call: Call, task: GrowTask, event: GrowEvent): TaskEvent => ({
  id: event.id,
  name: event.name,
  orders: event.orders,
  actualEventType: event.kind,
  lockStatus: lockOf(isOpen(call.world, task, event)),
  completeStatus: isFinished(call.world, task, event) ? TaskFinishStatus.FINISHED : TaskFinishStatus.UNFINISHED,
  fileId: event.fileId,
  work: event.work && { completeCount: event.work.completed, targetCount: event.work.target, type: event.work.type },
  paper: event.kind === TaskEventType.EXAMINATION ? paperResult(call, event) : undefined,
});

const toStage = (call: Call, task: GrowTask, stage: number): TaskStage => ({
  id: `${task.id}-${stage + 1}`,
  stage: stage + 1,
  status: stageStatus(call.world, task, stage),
  lockStatus: lockOf(isStageOpen(call.world, task, stage)),
  // The platform promises no order.
  taskEvents: task.stages[stage].map((event) => toEvent(call, task, event)).reverse(),
});

const byTime = (time: (task: GrowTask) => string) => (one: GrowTask, other: GrowTask) => time(other).localeCompare(time(one));

function inOrder(call: Call, tasks: GrowTask[], sort?: number | string) {
  if (Number(sort) !== 3) return tasks.sort(byTime(Number(sort) === 2 ? ({ publishedAt }) => publishedAt : ({ operatedAt }) => operatedAt));
  const progress = new Map(tasks.map((task) => [task, progressOf(call.world, task)]));
  return tasks.sort((one, other) => progress.get(one)! - progress.get(other)!);
}

const isWanted = (value: number, wanted?: number | string) => wanted === undefined || Number(wanted) === value;

export const growthTasks: Endpoints = {
  'GET api/grow-user-task/user-list'(call: Call<unknown, TaskFilter & Place>) {
    const { roleId, taskName = '', growType, growStatus, sort } = call.query;
    const found = ownTasks(call).filter(
      (task) =>
        task.roleId === roleId &&
        task.name.toLowerCase().includes(taskName.toLowerCase()) &&
        isWanted(task.kind, growType) &&
        isWanted(statusOf(task), growStatus),
    );
    const { total, data } = pageOf(inOrder(call, found, sort), call.query);
    return { total, data: data.map((task) => toTask(call, task)) };
  },

  'GET api/grow-user-task/latest'(call): LatestTask | undefined {
    const latest = ownTasks(call)
      .filter(({ roleId }) => roleId.startsWith(`${call.tenantId}-`))
      .sort(byTime(({ publishedAt }) => publishedAt))
      .at(0);
    return latest && { type: latest.kind, roleId: latest.roleId };
  },

  'GET api/grow-user-task/detail'(call: Call<unknown, { id: string }>): GrowUserTask {
    const task = ownTasks(call).find(({ id }) => id === call.query.id);
    if (!task) throw new Refused('任务不存在');
    return {
      ...toTask(call, task),
      totalCount: task.stages.flat().length,
      ...task.rewards,
      certificates: task.certificates,
      stages: task.stages.map((_, stage) => toStage(call, task, stage)),
    };
  },

  'GET api/grow-user-task-event/work-event/details'(call: Call<unknown, { id: string }>): WorkEventDetail {
    const { task, event } = ownEvent(call, call.query.id);
    if (!event.work) throw new Refused('该事件不是工作目标');
    const { type, completed, target, source } = event.work;
    return {
      completeCount: completed,
      targetCount: target,
      type,
      unlockTime: task.publishedAt,
      eventName: event.name,
      sysPieceSourceName: source,
    };
  },

  'PUT api/grow-user-task-event/learning-event/finish'(call: Call<{ id: string }>) {
    const { task, event } = openEvent(call, call.body.id);
    if (!event.fileId) throw new Refused('该事件不是学习任务');
    event.isLearned = true;
    workOn(call.world, task);
  },
};
