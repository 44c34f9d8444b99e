import { useState } from 'react';
import { VkSelect } from '../controls/VkSelect';
import { DynamicForm } from '../DynamicForm';
import { constant } from '../template/constant';
import { DurationRange, type TimeSpan } from './DurationRange';
import { suite, useSuiteValue, type SuiteProps } from './suite';

export interface LeaveValue extends TimeSpan {
  type: number;
  /** Follows the type. */
  durationUnit?: number;
}

const blank: LeaveValue = { type: 0, startTime: '', endTime: '', duration: undefined, durationUnit: undefined };

function LeaveView({ initialValue: _, ...props }: SuiteProps<LeaveValue>) {
  const update = useSuiteValue(blank, props);
  const [unit, setUnit] = useState<number>();

  const chooseType = ([type]: number[]) => {
    const { durationUnit } = constant.LEAVE_TYPE_OPTIONS.find(({ value }) => value === type)!;
    setUnit(durationUnit);
    update({ type, durationUnit, ...(durationUnit !== unit && { duration: undefined }) });
  };

  return (
    <DynamicForm>
      <VkSelect id="VkSelect" label="请假类型" required placeholder="请选择" options={constant.LEAVE_TYPE_OPTIONS} onChange={chooseType} />
      <DurationRange unit={unit} getTimeDuration={props.getTimeDuration} onChange={(span) => update({ duration: undefined, ...span })} />
    </DynamicForm>
  );
}

export const Leave = suite(LeaveView);
