import { ItemModalView } from '../sheets/ItemModalView';
import { ItemView } from '../sheets/ItemView';
import type { ScheduleCell } from '../week/mergeWeek';

interface SlotAttributeSheetProps {
  visible: boolean;
  data?: ScheduleCell;
  onRequestClose: () => void;
}

/** What a slot without a lesson was set aside for. */
export function SlotAttributeSheet({ data, ...sheet }: SlotAttributeSheetProps) {
  const { day, startTime, endTime, rule } = data ?? {};
  const lists: [string, string[] | undefined][] = [
    ['年级', rule?.grades],
    ['科目', rule?.subjects],
    ['班组人数范围', rule?.personCounts],
  ];
  return (
    <ItemModalView title="时段属性" {...sheet}>
      <ItemView title="时段" desc={`${day}  ${startTime}-${endTime}`} />
      {lists.map(([title, names]) => (
        <ItemView key={title} title={title} desc={names ? names.join('、') : '无'} />
      ))}
    </ItemModalView>
  );
}
