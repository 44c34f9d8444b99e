import { render } from '@testing-library/react';
import { LockStatus, type SlotRule } from '../../../services/timetables/WeekRecord';
import type { ScheduleCell } from './mergeWeek';
import { ScheduleCellView } from './ScheduleCellView';

test.each<[string, Partial<SlotRule>]>([
  ['三年级,四年级', { grades: ['三年级', '四年级'], subjects: ['数学'] }],
  ['数学', { grades: [], subjects: ['数学'] }],
  ['1-3人', { grades: [], subjects: [], personCounts: ['1-3人'] }],
  ['锁定', { status: LockStatus.lock, grades: [] }],
])('a slot that was set aside says for what: %s', (text, rule) => {
  const cell = { rule: { status: LockStatus.unLock, ...rule }, extraInfo: [] as unknown } as ScheduleCell;
  const { container } = render(<ScheduleCellView cell={cell} width={45} height={72} onPress={() => {}} />);
  expect(container.textContent).toBe(text);
});
