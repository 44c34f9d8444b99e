import dayjs from 'dayjs';
import type { PeriodSnapShot } from '../../../../services/orders/PeriodCardRecord';

/** The first and the last day; `nothing` when one of them is missing. */
export function validity(start: string | undefined, end: string | undefined, between: string, nothing = '无') {
  const day = (time: string) => dayjs(time).format('YYYY/MM/DD');
  return start && end ? `${day(start)}${between}${day(end)}` : nothing;
}

const planners = ['学员负责人', '家长负责人', '教师', '家长'];
const locks = ['已购买', '已排课', '已上传教学计划', '已消课'];

const byCode = (texts: string[], code: number | undefined, nothing: string) => (code ? (texts[code - 1] ?? '') : nothing);

/** Who may plan lessons with the card. */
export const planner = ({ schedulePerson }: PeriodSnapShot) => byCode(planners, schedulePerson, '暂无');

/** At which point the hours of a lesson are locked. */
export const lock = ({ clockType }: PeriodSnapShot) => byCode(locks, clockType, '无');

export function teacherCount({ roleMin, roleMax }: PeriodSnapShot) {
  if (!roleMin || !roleMax) return '暂无';
  return roleMin === roleMax ? `${roleMin}人` : `${roleMin}-${roleMax}人`;
}

interface StockHours {
  buyPeriod?: number;
  consumedBuyPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  rollOutTotalPeriod?: number;
}

/** The bought hours that are left in a stock-hours record. */
export const residue = ({
  buyPeriod = 0,
  consumedBuyPeriod = 0,
  refundLockedPeriod = 0,
  refundedPeriod = 0,
  rollOutTotalPeriod = 0,
}: StockHours) => buyPeriod - consumedBuyPeriod - refundLockedPeriod - refundedPeriod - rollOutTotalPeriod;
