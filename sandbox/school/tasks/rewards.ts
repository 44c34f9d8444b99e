import dayjs from 'dayjs';
import { userIdOf } from '../people';
import type { GrowTask, Reward } from './records';

const KINDS = { money: 1, experience: 2, integral: 3, prestige: 4 } as const;

/** What a task that is done brings in; it waits until somebody pays it out. */
export const rewardsOf = ({ id, userId, orgId, name, rewards, completedAt }: GrowTask): Reward[] =>
  Object.entries(KINDS)
    .filter(([kind]) => rewards[kind as keyof typeof KINDS] !== 0)
    .map(([kind, type]) => ({
      id: `${id}-${kind}`,
      userId,
      orgId,
      type,
      name,
      num: rewards[kind as keyof typeof KINDS],
      earnedAt: completedAt!,
    }));

const others: [name: string, kind: keyof typeof KINDS, num: number][] = [
  ['全勤奖励', 'money', 20000],
  ['公开课课时补贴', 'money', 12345],
  ['迟到扣除', 'money', -300],
  ['学员好评', 'prestige', 5],
  ['教研活动', 'integral', 15],
  ['请假未按时销假', 'experience', -30],
  ['师徒结对', 'experience', 40],
];

const WEEKS = 20;

/** What comes without a task, week by week, in two places. */
function regularRewards(): Reward[] {
  return Array.from({ length: WEEKS }, (_, week) =>
    others.map(([name, kind, num], index): Reward => {
      const day = dayjs()
        .subtract(week * 7 + index, 'day')
        .startOf('day');
      return {
        id: `regular-${week}-${index}`,
        userId: userIdOf(1),
        orgId: week % 3 === 1 ? 't1-o-2' : 't1-o',
        type: KINDS[kind],
        name,
        num,
        earnedAt: day.toISOString(),
        sentAt: day.toISOString(),
      };
    }),
  ).flat();
}

export function createRewards(tasks: GrowTask[]) {
  const paidSince = dayjs().subtract(15, 'day');
  const ofTasks = tasks.filter(({ completedAt }) => completedAt).flatMap(rewardsOf);
  // What was earned long ago has been paid out the day after.
  for (const reward of ofTasks) if (paidSince.isAfter(reward.earnedAt)) reward.sentAt = dayjs(reward.earnedAt).add(1, 'day').toISOString();
  return [...ofTasks, ...regularRewards()];
}
