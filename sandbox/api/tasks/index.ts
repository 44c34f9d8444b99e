import type { Endpoints } from '../endpoint';
import { certificateCalls } from './certificates';
import { exams } from './exams';
import { studyFiles } from './files';
import { growthTasks } from './growthTasks';
import { collectPapers } from './progress';
import { rewardCalls } from './rewards';

/** Before each answer, exams whose time is over are handed in. */
const upToDate = (endpoints: Endpoints): Endpoints =>
  Object.fromEntries(
    Object.entries(endpoints).map(([endpoint, answer]) => [
      endpoint,
      (call) => {
        collectPapers(call.world);
        return answer(call);
      },
    ]),
  );

export const tasks: Endpoints[] = [growthTasks, exams, certificateCalls, rewardCalls, studyFiles].map(upToDate);
