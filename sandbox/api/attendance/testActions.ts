import dayjs from 'dayjs';
import type { TestAction } from '../../testActions';
import { workNotices } from '../../workNotices';
import { toldOfApprovals } from '../../workNotices/approvals';
import { forgottenPunches } from '../../workNotices/attendance';
import type { World } from '../../world';
import { attendanceState } from './state';

/** Sets the clock that stamps the punches, and reminds those who have forgotten one by then. */
export function setAttendanceClock(world: World, time: dayjs.ConfigType) {
  const state = attendanceState(world);
  state.setClock(dayjs(time).valueOf());
  const told = toldOfApprovals(world);
  const forgotten = forgottenPunches(world.school, 't1', state).filter(({ id }) => !told.has(id));
  for (const { id, notice } of forgotten) {
    told.add(id);
    workNotices(world).tell(notice, { id });
  }
  return forgotten.length;
}

export const attendanceActions: TestAction[] = [
  {
    name: 'attendance-clock',
    title: 'Set the attendance clock',
    fields: [{ name: 'time', label: 'YYYY-MM-DD HH:mm', value: dayjs().hour(7).minute(50).format('YYYY-MM-DD HH:mm') }],
    button: 'Set',
    run(world, { time }) {
      if (!dayjs(time).isValid()) throw new Error('This is no time');
      return `${setAttendanceClock(world, time)} people are reminded of a missing punch`;
    },
  },
];
