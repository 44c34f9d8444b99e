import dayjs from 'dayjs';
import { type AttendancePlace, BeOut, type DaySignData, PatchCardStatus, PlanType, PunchStatus, type SignType } from '../records';

const { noPunch, normal, lackCard } = PunchStatus;
const { DEFAULT, GO_PATCH, OFF_PATCH, ALL_PATCH } = PatchCardStatus;

/** One punch as the page shows it. */
export interface ActualSignData {
  actualSignStatus: PunchStatus;
  actualSignTime: string;
  actualSignPoi: string;
  actualSignRemark: string;
  actualSignPhotos: string[];
  actualSignOut: BeOut;
  remarkButton: boolean;
  updateButton: boolean;
  patchCardStatus: PatchCardStatus;
}

export function getBasActualSignData(signData: DaySignData, type: SignType): ActualSignData {
  const isGo = type === 'go';
  const [time, status, attr] = isGo
    ? [signData.punchInTime, signData.startStatus, signData.toWorkAttrDto]
    : [signData.punchOutTime, signData.endStatus, signData.afterWorkAttrDto];
  return {
    actualSignStatus: (time && status) || noPunch,
    actualSignTime: time ?? '',
    actualSignPoi: attr?.poi ?? '',
    actualSignRemark: attr?.remark ?? '',
    actualSignPhotos: attr?.photo ?? [],
    actualSignOut: signData.beOut ?? BeOut.NotField,
    remarkButton: false,
    updateButton: false,
    patchCardStatus: attr?.patchCardStatus ?? DEFAULT,
  };
}

export const isPatched = (type: SignType, status: PatchCardStatus) =>
  status === ALL_PATCH || status === (type === 'go' ? GO_PATCH : OFF_PATCH);

/** The shift of a day, with its times as moments; 0 where it has none. */
export interface Schedule {
  classId: string;
  goWorkSignTime: number;
  goWorkSignTimeString: string;
  offWorkSignTime: number;
  offWorkSignTimeString: string;
  enableFieldPhoto: boolean;
  enableFieldPunch: boolean;
  enableFieldRemark: boolean;
  placeDto: AttendancePlace[];
  /** -1 without a shift. */
  planType: number;
}

function momentOf(day: string, clock?: string) {
  const time = dayjs(`${day} ${clock}`);
  return clock && time.isValid() ? { time: time.valueOf(), text: time.format('HH:mm') } : { time: 0, text: '' };
}

export function scheduleOf({ planDto }: Partial<DaySignData>, day: string): Schedule {
  const [go, off] = [momentOf(day, planDto?.officeTime), momentOf(day, planDto?.closingTime)];
  return {
    classId: planDto?.id ?? '',
    goWorkSignTime: go.time,
    goWorkSignTimeString: go.text,
    offWorkSignTime: off.time,
    offWorkSignTimeString: off.text,
    enableFieldPhoto: planDto?.enableFieldPhoto === 1,
    enableFieldPunch: planDto?.enableFieldPunch === 1,
    enableFieldRemark: planDto?.enableFieldRemark === 1,
    placeDto: planDto?.placeDto ?? [],
    planType: planDto?.planType ?? -1,
  };
}

/** Until four in the morning it is still yesterday. */
export const attendanceDayOf = (time: dayjs.ConfigType) => dayjs(time).subtract(4, 'hour').format('YYYY-MM-DD');

interface DayState {
  schedule: Schedule;
  /** Before the current attendance day, or the current one. Days to come have neither. */
  isPast: boolean;
  isCurrent: boolean;
}

const hasNothingSaid = ({ actualSignRemark, actualSignPhotos }: ActualSignData) => !actualSignRemark && !actualSignPhotos.length;

/** Both punches of a day, with what is missing and what can still be done. */
export function punchesOf(signData: DaySignData, { schedule, isPast, isCurrent }: DayState) {
  const { classId, planType, goWorkSignTime, offWorkSignTime } = schedule;
  const isWorkDay = !!classId && planType === PlanType.work;
  const go = getBasActualSignData(signData, 'go');
  const off = getBasActualSignData(signData, 'off');
  const isGoMissing = go.actualSignStatus === noPunch;

  go.remarkButton = !isPast && hasNothingSaid(go);
  off.remarkButton = !isPast && hasNothingSaid(off);
  off.updateButton = isCurrent;

  if (isPast && isGoMissing) go.actualSignStatus = isWorkDay ? lackCard : normal;
  if (isCurrent && signData.startStatus === lackCard) Object.assign(go, { remarkButton: false, actualSignStatus: lackCard });
  // In the second half of the shift it is too late to punch in.
  const hasTimes = goWorkSignTime > 0 && offWorkSignTime > 0;
  const isTooLate = hasTimes && dayjs(signData.serverTime).valueOf() > (goWorkSignTime + offWorkSignTime) / 2;
  if (isCurrent && isGoMissing && isWorkDay && isTooLate) go.actualSignStatus = lackCard;
  if (isPast && off.actualSignStatus === noPunch) {
    const hasOnlyCome = !!go.actualSignTime && signData.startStatus === normal;
    off.actualSignStatus = isWorkDay || hasOnlyCome ? lackCard : normal;
  }
  if (isPatched('go', go.patchCardStatus)) go.actualSignStatus = normal;
  if (isPatched('off', off.patchCardStatus)) off.actualSignStatus = normal;
  return { go, off };
}
