import type { DiskEntry } from '../../school/cloud-disk';
import { filesOf } from '../../school/tasks/studyFiles';
import { maySee } from '../cloud-disk/space';
import { toItem } from '../cloud-disk/toItem';
import type { Call, Endpoints } from '../endpoint';
import { isLecture } from '../lessons/library';

/** Whether a task of the caller's gives them a file to learn from. */
const isToLearn = ({ world: { school }, user }: Call, { id }: DiskEntry) =>
  school.growth.tasks.some(
    ({ userId, stages }) =>
      userId === user.userId && stages.flat().some((event) => filesOf(school.cloudDisk, event.fileId).some((file) => file.id === id)),
  );

/** Tasks and the teaching library open files that their owner shares with nobody. */
export const mayRead = (call: Call, file: DiskEntry) => maySee(call, file) || isToLearn(call, file) || isLecture(call, file.id);

const itemsOf = (call: Call, ids: string[]) =>
  ids
    .flatMap((id) => filesOf(call.world.school.cloudDisk, id))
    .filter((file) => mayRead(call, file))
    .map((file) => toItem(call, file));

export const studyFiles: Endpoints = {
  'GET api-hz/database/data-file': (call: Call<unknown, { id: string }>) => itemsOf(call, [call.query.id]),

  'POST api-hz/clouddisk/file/details': (call: Call<{ ids: string[] }>) => itemsOf(call, call.body.ids),
};
