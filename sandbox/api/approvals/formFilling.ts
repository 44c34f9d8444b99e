import dayjs from 'dayjs';
import { storage } from '../../objectStorage';
import { workingTime } from '../../school/attendance/workingTime';
import { Refused, type Call, type Endpoints } from '../endpoint';

interface Duration {
  startDate: string;
  endDate: string;
  durationType: 0 | 1;
}

/** What forms ask for while they are filled in. */
export const formFilling: Endpoints = {
  'POST api-hz/suite/getLeaveDuration'({ body }: Call<Duration>) {
    if (!(Date.parse(body.startDate) <= Date.parse(body.endDate))) throw new Refused('结束时间不能早于开始时间');
    return workingTime(body.startDate, body.endDate, body.durationType === 1);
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
