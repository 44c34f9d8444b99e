import dayjs from 'dayjs';
import { distance } from '../../../app/screens/attendance/punch/distance';
import type { PunchEntry, SignQuery } from '../../../app/screens/attendance/PunchCardApi';
import {
  CardType,
  type DaySignData,
  PatchCardStatus,
  type PunchAttr,
  PunchStatus,
  type ShiftPlan,
} from '../../../app/screens/attendance/records';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { keyOf } from '../../school/attendance/book';
import { attendanceDayOf, dayOf } from '../../school/attendance/days';
import { type EvaluatedPunch, fieldWorkOf, type Outcome } from '../../school/attendance/outcome';
import { DOOR, type Punch } from '../../school/attendance/punches';
import { shiftPlans } from '../../school/attendance/shifts';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { memberOf } from './managed';
import { attendanceState, bookOf } from './state';

/** The app's page itself tells why a punch was refused. */
const refuse = (message: string) => new Refused(message, ResponseErrorCode.PAGE_HANDLE);

/** The platform tells these times by the school's clock, without a zone. */
const timeOf = (time?: number) => (time ? dayjs(time).format('YYYY-MM-DD HH:mm:ss') : undefined);

const patchOf = ({ go, off }: Outcome): PatchCardStatus =>
  (go.isCorrected ? PatchCardStatus.GO_PATCH : 0) + (off.isCorrected ? PatchCardStatus.OFF_PATCH : 0);

function attrOf({ origin }: Call, { time, poi, remark, photo = [] }: EvaluatedPunch, patchCardStatus: PatchCardStatus) {
  if (!time && !remark && !photo.length) return undefined;
  const addresses = photo.map((url) => (url === DOOR ? `${origin}/files/${DOOR}` : url));
  return { poi, remark, photo: addresses, patchCardStatus } satisfies PunchAttr;
}

/** As long as the day lasts a missing punch can still be explained. */
const toldStatus = (status: PunchStatus | undefined, isOver: boolean) => (status === PunchStatus.lackCard && !isOver ? undefined : status);

function dayDataOf(call: Call, query: SignQuery): DaySignData {
  const member = memberOf(call, query.userId);
  const book = bookOf(call);
  const outcome = book.outcome(member, query.dateTime ? dayOf(query.dateTime) : attendanceDayOf(book.now));
  const { plan, go, off, startStatus, endStatus, lateTime, leaveEarlyTime, workTime, isOver } = outcome;
  const patch = patchOf(outcome);
  return {
    serverTime: timeOf(book.now)!,
    userName: member.name,
    url: member.person.avatar,
    planDto: plan,
    punchInTime: timeOf(go.time),
    punchOutTime: timeOf(off.time),
    startStatus: toldStatus(startStatus, isOver),
    endStatus: toldStatus(endStatus, isOver),
    lateTime,
    leaveEarlyTime,
    workTime,
    beOut: fieldWorkOf(outcome),
    toWorkAttrDto: attrOf(call, go, patch),
    afterWorkAttrDto: attrOf(call, off, patch),
  };
}

/** Where the punch was made, measured here: what the phone says of it doesn't count. */
function placeOf({ longitude, latitude, poi, photo, remark }: PunchEntry, plan?: ShiftPlan): Punch {
  const { placeDto = [], enableFieldPunch, enableFieldPhoto, enableFieldRemark } = plan ?? {};
  if (![longitude, latitude].every((degrees) => Number.isFinite(degrees))) throw refuse('没有定位信息，请重新打卡');
  const isNear = !placeDto.length || distance.checkPosition(placeDto, { locationLong: longitude!, locationLat: latitude! });
  if (isNear) return { poi };
  if (!enableFieldPunch) throw refuse('不在考勤打卡范围内，请到考勤地点打卡');
  if (enableFieldRemark && !remark) throw refuse('外勤打卡需要填写备注');
  if (enableFieldPhoto && !photo?.length) throw refuse('外勤打卡需要上传照片');
  return { poi, isField: true };
}

function savePunch(call: Call<PunchEntry>) {
  const { cardType, longitude, latitude, remark, photo = [] } = call.body;
  const member = memberOf(call);
  const book = bookOf(call);
  const day = attendanceDayOf(book.now);
  const outcome = book.outcome(member, day);
  const record = book.recordOf(member, day);
  // A call without a remark or photos does not delete those that were sent before.
  const said = { ...(remark && { remark }), ...(photo.length && { photo }) };

  const store = (side: 'go' | 'off', punch: Punch) =>
    attendanceState(call.world).records.set(keyOf(call.tenantId, call.user.userId, day), { ...record, [side]: punch });

  if (longitude === undefined && latitude === undefined) {
    const named = cardType === undefined ? undefined : cardType === CardType.go ? 'go' : 'off';
    // A punch that was made has an address; a missing or a corrected one has none.
    const side = named ?? (outcome.go.poi ? 'off' : 'go');
    store(side, { ...record[side], ...said });
    return;
  }
  if (cardType !== CardType.go && cardType !== CardType.off) throw refuse('打卡类型不正确');
  const place = placeOf(call.body, outcome.plan);
  store(cardType === CardType.off ? 'off' : 'go', { ...place, ...said, time: book.now });
}

/** How the staff punch in and out. */
export const punching: Endpoints = {
  'GET api-hz/attendanceCard/getCard': (call: Call<unknown, SignQuery>) => dayDataOf(call, call.query),

  'POST api-hz/attendanceCard/saveOrUpdate': savePunch,

  'POST api-hz/plan/getPlanByIds': ({ body }: Call<string[]>) => shiftPlans.filter(({ id }) => body.includes(id)),
};
