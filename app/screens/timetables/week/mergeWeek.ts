import type { ScheduleDay, ScheduleSlot, SlotGroup } from '../../../services/timetables/WeekRecord';
import { weekdayOf } from '../../../services/timetables/weeks';
import { groupColors } from './colors';

/** A slot together with its day. */
export interface DatedSlot extends ScheduleSlot {
  date: string;
  /** Name of the weekday. */
  day: string;
}

/** A cell of the timetable: one slot, or all slots that a lesson takes on a day. */
export interface ScheduleCell extends DatedSlot {
  /** The slots of a lesson; empty for everything else. */
  extraInfo: DatedSlot[];
  bgColor: string;
}

const colorOf = ({ rule, group }: ScheduleSlot) => (group ? groupColors.of(group.id) : rule ? '#d8d8d8' : '#ffffff');

function mergeDay({ date, info = [] }: ScheduleDay) {
  const day = weekdayOf(date);
  const lessons = new Map<SlotGroup['scheduleId'], ScheduleCell>();
  const cells: ScheduleCell[] = [];
  for (const slot of info) {
    const dated = { ...slot, date, day };
    const lesson = slot.group && lessons.get(slot.group.scheduleId);
    if (lesson) {
      lesson.extraInfo.push(dated);
      continue;
    }
    const cell = { ...dated, extraInfo: slot.group ? [dated] : [], bgColor: colorOf(slot) };
    if (slot.group) lessons.set(slot.group.scheduleId, cell);
    cells.push(cell);
  }
  return cells;
}

/** The cells of each day of a week. */
export const mergeWeek = (week: ScheduleDay[]) => week.map(mergeDay);
