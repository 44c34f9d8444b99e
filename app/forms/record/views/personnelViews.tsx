import { constant } from '../../template/constant';
import type { TemplateItem } from '../../template/settings';
import { formatTime } from '../formatters';
import { listOf, namesOf, recordOf, textOf } from '../shapes';
import { labelOf } from './labelOf';
import { groupsOf, type SuiteRow, SuiteRows } from './SuiteRows';

export interface SuiteProps {
  value?: unknown;
}

export function EntryShowView({ value }: SuiteProps) {
  const { applicant, contact, entryDate } = recordOf(value);
  return (
    <SuiteRows
      rows={[
        ['入职员工姓名', namesOf(applicant)],
        ['联系方式', textOf(contact)],
        ['入职日期', formatTime(entryDate)],
      ]}
    />
  );
}

export const AdjustmentShowView = ({ value }: SuiteProps) => (
  <SuiteRows rows={[['补卡时间', formatTime(recordOf(value).adjustmentTime)]]} />
);

export function LeaveShowView({ value }: SuiteProps) {
  const { type, startTime, endTime, duration, durationUnit } = recordOf(value);
  return (
    <SuiteRows
      rows={[
        ['请假类型', labelOf(constant.LEAVE_TYPE_OPTIONS, type)],
        ['开始时间', formatTime(startTime)],
        ['结束时间', formatTime(endTime)],
        ['时长', textOf(duration) + labelOf(constant.DURATION_UNIT_OPTIONS, durationUnit)],
      ]}
    />
  );
}

export function ResignationShowView({ value }: SuiteProps) {
  const { applicant, entryDate, scheduledResignationDate, reason } = recordOf(value);
  return (
    <SuiteRows
      rows={[
        ['申请人', namesOf(applicant)],
        ['入职时间', formatTime(entryDate)],
        ['预计离职时间', formatTime(scheduledResignationDate)],
        ['离职原因', textOf(reason)],
      ]}
    />
  );
}

const cityOf = (region: unknown) => {
  const { province, city, prefecture } = recordOf(region);
  return [province, city, prefecture].map(textOf).join('');
};

/** The template says whether trips are counted in hours. */
export function TravelShowView({ value, settings }: SuiteProps & { settings: Partial<TemplateItem> }) {
  const { reason, travelList, duration, partners } = recordOf(value);
  const unit = settings.props?.durationUnit === constant.DURATION_UNIT.HOUR ? '小时' : '天';
  const rowsOfTrip = (trip: Record<string, any>): SuiteRow[] => [
    ['交通工具', labelOf(constant.TRANSPORTATION_TYPE_OPTIONS, trip.transportation)],
    ['单程往返', labelOf(constant.TRAVEL_TYPE_OPTIONS, trip.travelType)],
    ['出发城市', cityOf(trip.departure)],
    ['目的城市', cityOf(trip.destination)],
    ['开始时间', formatTime(trip.startTime)],
    ['结束时间', formatTime(trip.endTime)],
    ['时长', textOf(trip.duration) + unit],
  ];
  return (
    <SuiteRows
      rows={[
        ['出差事由', textOf(reason)],
        { line: '行程' },
        ...groupsOf(listOf(travelList).map(recordOf), rowsOfTrip),
        { line: '' },
        ['出差天数', textOf(duration) + unit],
        ['同行人', Array.isArray(partners) ? namesOf(partners) : '无'],
      ]}
    />
  );
}
