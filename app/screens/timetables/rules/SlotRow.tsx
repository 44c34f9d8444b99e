import { FieldRow } from '../../../forms/rows/FieldRow';
import { PickRow } from '../../../forms/rows/PickRow';
import { slotText, type TimeRange, weekdayOf } from '../../../services/timetables/weeks';

/** The slot that a form is about. */
export const SlotRow = ({ date, startTime, endTime }: TimeRange & { date: string }) => (
  <FieldRow>
    <PickRow label="时段" text={slotText(weekdayOf(date), [{ startTime, endTime }])} />
  </FieldRow>
);
