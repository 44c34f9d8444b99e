import { Picker } from '@ant-design/react-native';
import { useEffect, useMemo } from 'react';
import { useWheel } from '../../../ui/wheels/useWheel';
import type { DatedSlot } from './mergeWeek';

interface SlotWheelProps {
  slots: DatedSlot[];
  onChoose: (slot: DatedSlot) => void;
}

/** Asks which slot of a lesson is meant. It opens by itself. */
export function SlotWheel({ slots, onChoose }: SlotWheelProps) {
  const { wheel, isMounted, open } = useWheel();
  useEffect(open, [open]);
  const data = useMemo(
    () => slots.map(({ day, startTime, endTime }, value) => ({ label: `${day}     ${startTime}-${endTime}`, value })),
    [slots],
  );
  if (!isMounted) return null;
  return <Picker {...wheel} title="请选择时段" cols={1} data={data} onOk={([index]) => onChoose({ ...slots[index as number] })} />;
}
