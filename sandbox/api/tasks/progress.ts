import { ExamResultType } from '../../../app/services/tasks/Exam';
import { TaskEventType, TaskLockType, TaskStageStatus, TaskStatus } from '../../../app/services/tasks/GrowthTask';
import { papers } from '../../school/tasks/papers';
import type { GrowEvent, GrowTask } from '../../school/tasks/records';
import { rewardsOf } from '../../school/tasks/rewards';
import type { World } from '../../world';
import { mark, paperOf } from './marking';

const MINUTE = 60_000;

/** How long after its time a paper is still taken. */
const GRACE = MINUTE;

/** The sittings of an exam, the first one first. */
export const attemptsAt = ({ school }: World, { id }: GrowEvent) => school.growth.attempts.filter(({ eventId }) => eventId === id);

/** What counts, wherever an exam's outcome is shown. */
export const latestAttempt = (world: World, event: GrowEvent) => attemptsAt(world, event).findLast(({ submittedAt }) => submittedAt);

/** In percent; a work target can be exceeded. */
function shareOf(world: World, event: GrowEvent) {
  const { kind, work, isLearned } = event;
  if (work) return work.target > 0 ? (100 * work.completed) / work.target : 100;
  if (kind !== TaskEventType.EXAMINATION) return isLearned ? 100 : 0;
  const attempt = latestAttempt(world, event);
  return attempt && mark(paperOf(event), attempt).completeStatus === ExamResultType.Pass ? 100 : 0;
}

export const isFinished = (world: World, task: GrowTask, event: GrowEvent) => !!task.completedAt || shareOf(world, event) >= 100;

/**
 * In percent. What goes beyond one target does not make up for another one, and a task that is done stays done, even if a later exam turns
 * out worse.
 */
export function progressOf(world: World, task: GrowTask) {
  const events = task.stages.flat();
  const limit = isDone(world, task, events) ? Math.max : Math.min;
  const sum = events.reduce((total, event) => total + limit(shareOf(world, event), 100), 0);
  return events.length ? Math.floor(sum / events.length) : 0;
}

export function statusOf({ completedAt, endTime }: GrowTask) {
  if (completedAt) return TaskStatus.COMPLETED;
  return Date.parse(endTime) < Date.now() ? TaskStatus.EXPIRED : TaskStatus.PADDING;
}

const isDone = (world: World, task: GrowTask, events: GrowEvent[]) => events.every((event) => isFinished(world, task, event));

/** A stage opens when those before it are done. */
export const isStageOpen = (world: World, task: GrowTask, stage: number) =>
  task.stages.slice(0, stage).every((events) => isDone(world, task, events));

export function isOpen(world: World, task: GrowTask, event: GrowEvent) {
  const stage = task.stages.findIndex((events) => events.includes(event));
  if (event.opens === 'always') return true;
  if (!isStageOpen(world, task, stage)) return false;
  const previous = task.stages[stage][task.stages[stage].indexOf(event) - 1];
  return event.opens === 'withStage' || !previous || isFinished(world, task, previous);
}

export const lockOf = (open: boolean) => (open ? TaskLockType.AVAILABLE : TaskLockType.UNAVAILABLE);

export function stageStatus(world: World, task: GrowTask, stage: number) {
  if (isDone(world, task, task.stages[stage])) return TaskStageStatus.FINISHED;
  return isStageOpen(world, task, stage) && statusOf(task) === TaskStatus.PADDING ? TaskStageStatus.PROCESSING : TaskStageStatus.UNFINISHED;
}

/** The last event that is done brings in what its task has promised, if it was done in time. */
function complete(world: World, task: GrowTask, doneAt = Date.now()) {
  if (task.completedAt || Date.parse(task.endTime) < doneAt || !isDone(world, task, task.stages.flat())) return;
  task.completedAt = new Date(doneAt).toISOString();
  world.school.growth.rewards.push(...rewardsOf(task));
}

/** Call this after somebody has done something for a task. */
export function workOn(world: World, task: GrowTask) {
  task.operatedAt = new Date().toISOString();
  complete(world, task);
}

/** What somebody does in their daily work brings their targets on. `source` is the kind of record that a target counts. */
export function countWork(world: World, userId: string | undefined, source: string, amount = 1) {
  for (const task of world.school.growth.tasks.filter((one) => one.userId === userId && statusOf(one) === TaskStatus.PADDING)) {
    const targets = task.stages.flat().flatMap(({ work }) => (work?.source === source ? [work] : []));
    for (const work of targets) work.completed += amount;
    if (targets.length) workOn(world, task);
  }
}

/** A paper that was left counts as handed in when its time is over. */
export function collectPapers(world: World) {
  const { attempts, tasks } = world.school.growth;
  for (const attempt of attempts) {
    const end = attempt.startedAt + papers[attempt.paperId].maxTime * MINUTE;
    if (attempt.submittedAt || !papers[attempt.paperId].maxTime || Date.now() <= end + GRACE) continue;
    attempt.submittedAt = end;
    complete(
      world,
      tasks.find(({ stages }) => stages.flat().some(({ id }) => id === attempt.eventId))!,
      end,
    );
  }
}
