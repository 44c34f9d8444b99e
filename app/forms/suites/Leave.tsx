import { useState } from 'react';
import { VkSelect } from '../controls/VkSelect';
import { DynamicForm } from '../DynamicForm';
import { constant } from '../template/constant';
import { DurationRange, type TimeSpan } from './DurationRange';
import { suite, type SuiteProps, useSuiteValue } from './suite';

export interface LeaveValue extends TimeSpan {
  type?: number;
  /** Follows the type; nothing until one is chosen. */
  durationUnit?: number;
}

const blank: LeaveValue = { type: undefined, startTime: '', endTime: '', duration: undefined, durationUnit: undefined };

function LeaveView(props: SuiteProps<LeaveValue>) {
  const { initialValue, getTimeDuration } = props;
  const before = initialValue?.durationUnit === undefined ? undefined : initialValue;
  const update = useSuiteValue(blank, { ...props, initialValue: before });
  const [unit, setUnit] = useState(before?.durationUnit);

  const chooseType = ([type]: number[]) => {
    const { durationUnit } = constant.LEAVE_TYPE_OPTIONS.find(({ value }) => value === type)!;
    setUnit(durationUnit);
    update({ type, durationUnit, ...(durationUnit !== unit && { duration: undefined }) });
  };

  return (
    <DynamicForm>
      <VkSelect
        id="VkSelect"
        label="请假类型"
        required
        placeholder="请选择"
        options={constant.LEAVE_TYPE_OPTIONS}
        initialValue={before?.type}
        onChange={chooseType}
      />
      <DurationRange
        unit={unit}
        initialSpan={before}
        getTimeDuration={getTimeDuration}
        onChange={(span) => update({ duration: undefined, ...span })}
      />
    </DynamicForm>
  );
}

export const Leave = suite(LeaveView);
