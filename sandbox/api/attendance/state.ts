import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { storage } from '../../objectStorage';
import { platformClock } from '../../platformClock';
import { openBook, untouched } from '../../school/attendance/book';
import { attendanceDayOf } from '../../school/attendance/days';
import { DOOR } from '../../school/attendance/punches';
import { perWorld } from '../../world';
import type { Call } from '../endpoint';

/** The punches of this sandbox. */
export const attendanceState = perWorld((world) => {
  const content = readFileSync(join(__dirname, '../../school/approvals/hall.jpg'));
  storage(world).files.set(DOOR, { content, type: 'image/jpeg', isPrivate: false });
  const { opened, records } = untouched();
  const clock = platformClock(world);
  return {
    opened,
    records,
    get now() {
      return clock.now;
    },
    /**
     * Before the first punch the example data move along with the clock. After it, the days in between count as days on which nobody came.
     */
    setClock(time: number) {
      clock.now = time;
      if (!records.size) this.opened = attendanceDayOf(time);
    },
  };
});

export const bookOf = ({ world, tenantId }: Pick<Call, 'world' | 'tenantId'>) => openBook(world.school, tenantId, attendanceState(world));
