/*
 * Turns the task plans into dated tasks and adds past exam attempts and rewards. Plans count in
 * days from today, so all dates are worked out anew when `createGrowth` runs. Tasks must exist
 * first: attempts take event ids and publishing times from them, and rewards come from the
 * completed ones.
 */
import dayjs from 'dayjs';
import type { CloudDisk } from '../cloud-disk';
import { userIdOf } from '../people';
import { papers } from './papers';
import { type TaskPlan, taskPlans, typeOf } from './plans';
import type { Attempt, GrowEvent, GrowTask } from './records';
import { createRewards } from './rewards';
import { roleIdOf } from './roles';
import { addStudyFiles } from './studyFiles';

const daysAgo = (days: number) => dayjs().subtract(days, 'day').toISOString();

function createTask(plan: TaskPlan, index: number): GrowTask {
  const { orgId = 't1-o', role, rewards = [0, 0, 0, 0], certificates = [], publisher = 16, published, completed } = plan;
  const id = `task-${index + 1}`;
  const [money, experience, integral, prestige] = rewards;
  // Ids follow from position, so the second event of the first stage of `task-1` is `task-1-1-2`.
  // `opens` stands before the spread so that a plan can override it.
  const stages = plan.stages.map((events, stage) =>
    events.map((event, at): GrowEvent => ({ opens: 'withStage', ...event, id: `${id}-${stage + 1}-${at + 1}`, orders: at + 1 })),
  );
  // `completed` may be 0, meaning today, so it is compared with `undefined` and not tested for
  // truth.
  return {
    id,
    userId: userIdOf(plan.person),
    orgId,
    roleId: roleIdOf(orgId.split('-')[0], role),
    roleName: role,
    roleLevelName: plan.level ?? '',
    name: plan.name,
    kind: typeOf(plan),
    publisher: userIdOf(publisher),
    publishedAt: daysAgo(published),
    operatedAt: daysAgo(completed ?? published),
    endTime: dayjs().add(plan.ends, 'day').hour(18).startOf('hour').toISOString(),
    ...(completed !== undefined && { completedAt: daysAgo(completed) }),
    rewards: { money, experience, integral, prestige },
    certificates,
    stages,
  };
}

const MINUTE = 60_000;

/** Earlier attempts at an exam, the first one long ago; of each the first so many questions were answered rightly. */
function sitExam({ userId, stages, publishedAt }: GrowTask, name: string, rightAnswers: number[]): Attempt[] {
  // Exams are found by the event's name, not the paper's; a name that is not in the task throws
  // here.
  const { id: eventId, paperId } = stages.flat().find((event) => event.name === name)!;
  const { questions } = papers[paperId!];
  return rightAnswers.map((right, index) => {
    // Attempts start six hours apart, the first six hours after publishing; 23 of them span 138
    // hours, which fits into the 40 days since that task was published.
    const startedAt = Date.parse(publishedAt) + (index + 1) * 6 * 60 * MINUTE;
    const answers = questions.map(({ id, options }, at): [string, string[]] => {
      // `at < right` is evaluated before `===`. With `right` 2, questions 0 and 1 get all their
      // right options, and the later ones just their first wrong option.
      const chosen = options.filter(({ isRight }) => isRight === at < right).map((option) => option.id);
      return [id, at < right ? chosen : chosen.slice(0, 1)];
    });
    const submittedAt = startedAt + 12 * MINUTE;
    return { id: `${eventId}-a${index + 1}`, eventId, paperId: paperId!, userId, startedAt, submittedAt, answers: new Map(answers) };
  });
}

/** Tasks for people's roles, the attempts at their exams, and what they have brought in. */
export function createGrowth(cloudDisk: CloudDisk) {
  addStudyFiles(cloudDisk);
  const tasks = taskPlans.map(createTask);
  const taskOf = (name: string) => tasks.find((task) => task.name === name)!;
  const attempts = [
    ...sitExam(
      taskOf('口算基本功训练'),
      '口算基本功考试',
      Array.from({ length: 23 }, (_, index) => 40 + index * 2),
    ),
    ...sitExam(taskOf('口算基本功训练'), '教学规范考试', [1, 2, 1]),
    ...sitExam(taskOf('消防安全责任人培训'), '消防安全小测', [1]),
    ...sitExam(taskOf('暑期讲师集训'), '集训结业考试', [1, 2, 1]),
  ];
  return { tasks, attempts, rewards: createRewards(tasks) };
}
