import dayjs from 'dayjs';
import { storage } from '../../objectStorage';
import { workingTime } from '../../school/attendance/workingTime';
import { shiftsOf } from '../attendance/managed';
import { type Call, type Endpoints, Refused } from '../endpoint';

interface Duration {
  startDate: string;
  endDate: string;
  durationType: 0 | 1;
}

/** What forms ask for while they are filled in. */
export const formFilling: Endpoints = {
  'POST api-hz/suite/getLeaveDuration'(call: Call<Duration>) {
    const { startDate, endDate, durationType } = call.body;
    if (!(Date.parse(startDate) <= Date.parse(endDate))) throw new Refused('结束时间不能早于开始时间');
    return workingTime(startDate, endDate, durationType === 1, shiftsOf(call));
  },

  'GET api-hz/suite/getRepairCount': ({ world, query }: Call<unknown, { userId: string }>) =>
    world.school.approvals.filter(
      ({ startUserId, createdAt, body }) =>
        startUserId === query.userId &&
        dayjs(createdAt).isSame(dayjs(), 'month') &&
        body.some(({ componentName }) => componentName === 'Adjustment'),
    ).length,

  'DELETE api-hz/form/qiniu/del'({ world, query }: Call<unknown, { url: string }>) {
    const key = URL.canParse(query.url) && decodeURIComponent(new URL(query.url).pathname.replace('/files/', ''));
    if (!key || !storage(world).files.delete(key)) throw new Refused('文件不存在');
  },
};
