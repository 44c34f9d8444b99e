import { type AttendancePlace, PlanType, type ShiftPlan } from '../../../app/screens/attendance/records';

const campuses: AttendancePlace[] = [
  { poi: '北京市朝阳区朝阳北路塔弗罗教育朝阳校区', longitude: 116.4462, latitude: 39.9213, effectiveRange: 300 },
  { poi: '北京市海淀区中关村大街塔弗罗教育海淀校区', longitude: 116.3162, latitude: 39.9843, effectiveRange: 300 },
];

const wholeDay = { officeTime: '08:00', closingTime: '18:00', breakTime: '12:00', endBreakTime: '14:00' };
/** Nobody works on Friday afternoons. */
const friday = { officeTime: '08:00', closingTime: '12:00' };

interface Shift extends Omit<ShiftPlan, 'id' | 'planType'> {
  id: string;
}

/** On a field punch each of them asks for something else. */
const shifts: Shift[] = [
  { id: 'office', planShortName: '行政班' },
  { id: 'teachers', planShortName: '教师班', placeDto: campuses, enableFieldPunch: 1, enableFieldPhoto: 1, enableFieldRemark: 1 },
  { id: 'advisers', planShortName: '顾问班', placeDto: campuses, enableFieldPunch: 1, enableFieldRemark: 1 },
  { id: 'finance', planShortName: '财务班', placeDto: campuses, enableFieldPunch: 1, enableFieldPhoto: 1 },
  { id: 'desk', planShortName: '前台班', placeDto: campuses },
];

const day = (shift: Shift, end: string, times: object): ShiftPlan => ({ ...shift, ...times, id: shift.id + end, planType: PlanType.work });

export const rest: ShiftPlan = { id: 'rest', planShortName: '休息', planType: PlanType.rest };
/** For teachers of afternoon and evening lessons. */
const late: ShiftPlan = { id: 'late', planShortName: '晚班', planType: PlanType.work, officeTime: '13:00', closingTime: '21:00' };

export const shiftPlans = [...shifts.flatMap((shift) => [day(shift, '', wholeDay), day(shift, '-friday', friday)]), rest, late];

const byId = new Map(shiftPlans.map((plan) => [plan.id, plan]));

const kinds: [title: RegExp, shift: string][] = [
  [/老师|班主任/, 'teachers'],
  [/顾问$/, 'advisers'],
  [/财务/, 'finance'],
  [/前台/, 'desk'],
];

const [SUNDAY, WEDNESDAY, FRIDAY, SATURDAY] = [0, 3, 5, 6];

/** These teach at other schools on Wednesdays. */
const isShared = (userId: string) => userId === 'u0008' || userId === 'u0019';

/** The shift of somebody with this title on a weekday; there may be none. */
export function shiftOf(tenantId: string, userId: string, title: string, weekday: number) {
  if (tenantId === 't2') return byId.get('late');
  if (weekday === SATURDAY || weekday === SUNDAY) return rest;
  if (weekday === WEDNESDAY && isShared(userId)) return undefined;
  const shift = kinds.find(([titles]) => titles.test(title))?.[1] ?? 'office';
  return byId.get(weekday === FRIDAY ? `${shift}-friday` : shift);
}
