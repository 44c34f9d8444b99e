import type { OrgRecord, RewardFilter, RewardRow, RewardTotals } from '../../../app/screens/tasks/income/api';
import { isBetween } from '../../../app/services/utils/days';
import { organisationsOf } from '../../school/membership';
import type { Reward } from '../../school/tasks/records';
import { type Call, type Endpoints, pageOf, type Place } from '../endpoint';

/** What was paid out counts on that day, what still waits on the day when it was earned. */
const dateOf = ({ sentAt, earnedAt }: Reward) => sentAt ?? earnedAt;

/** The caller's own, in all of their organisations unless some are named. */
function ownRewards({ world, user, body }: Call<RewardFilter>, isSent: boolean) {
  const { type, orgIds = [], startTime, endTime } = body;
  return world.school.growth.rewards.filter(
    (reward) =>
      reward.userId === user.userId &&
      reward.type === type &&
      !!reward.sentAt === isSent &&
      (!orgIds.length || orgIds.includes(reward.orgId)) &&
      isBetween(dateOf(reward), startTime, endTime),
  );
}

const sumOf = (rewards: Reward[]) => rewards.reduce((sum, { num }) => sum + num, 0);

const listOf = (isSent: boolean) => (call: Call<RewardFilter & Place>) => {
  const rows = ownRewards(call, isSent).sort((one, other) => (dateOf(one) < dateOf(other) ? 1 : -1));
  const { total, data } = pageOf(rows, call.body);
  return { total, data: data.map((reward): RewardRow => ({ id: reward.id, name: reward.name, date: dateOf(reward), num: reward.num })) };
};

export const rewardCalls: Endpoints = {
  'POST api/my-reward/app/count': (call: Call<RewardFilter>): RewardTotals => ({
    num: sumOf(ownRewards(call, true)),
    readyNum: sumOf(ownRewards(call, false)),
  }),

  'POST api/my-reward/app/send-details': listOf(true),
  'POST api/my-reward/app/wait-details': listOf(false),

  'GET api/user/org-record': ({ world, user }): OrgRecord[] =>
    organisationsOf(world.school, user.userId).map(({ id, name }) => ({ orgId: id, orgName: name })),
};
