import dayjs from 'dayjs';
import { BeOut, type DaySignData, PatchCardStatus, PunchStatus } from '../records';
import { distance } from './distance';
import { type ButtonProps, SignButtonStore } from './SignButtonStore';
import { punchesOf, scheduleOf } from './signData';
import { PositionStatus } from './SignStore';

test.each([
  [110, false],
  [111, true],
  [0, true],
])('a place 110.85 m away with a range of %i m', (effectiveRange, isInside) => {
  const place = { poi: '', longitude: 120, latitude: 30.001, effectiveRange };
  expect(distance.checkPosition([place], { locationLong: 120, locationLat: 30 })).toBe(isInside);
});

const { inside, outside, unknown } = PositionStatus;
const day = '2027-03-09';

test.each<[string, Partial<ButtonProps>, string, string]>([
  ['08:00:59', {}, 'blue', '上班打卡'],
  ['08:01:00', {}, 'yellow', '迟到打卡'],
  ['08:30:00', { positionStatus: outside, enableFieldPunch: true }, 'yellow', '迟到打卡'],
  ['07:30:00', { positionStatus: outside, enableFieldPunch: true }, 'green', '外勤打卡'],
  ['08:30:00', { positionStatus: outside }, 'gray', '上班打卡'],
  ['07:30:00', { positionStatus: unknown }, 'gray', '无法定位'],
  ['22:00:00', { signTime: 0, positionStatus: outside }, 'blue', '上班打卡'],
  ['07:30:00', { selectedTime: '2027-03-10' }, 'gray', '未到时间'],
  ['17:59:59', { signType: 'off', signTime: dayjs(`${day} 18:00`).valueOf() }, 'yellow', '早退打卡'],
  ['18:00:00', { signType: 'off', signTime: dayjs(`${day} 18:00`).valueOf() }, 'blue', '下班打卡'],
])('at %s the button with %j is %s', (clock, changes, color, label) => {
  const props: ButtonProps = {
    selectedTime: day,
    diffTime: Date.now() - dayjs(`${day} ${clock}`).valueOf(),
    positionStatus: inside,
    enableFieldPunch: false,
    signTime: dayjs(`${day} 08:00`).valueOf(),
    signType: 'go',
    ...changes,
  };
  const store = new SignButtonStore({ ...props, diffTime: false });
  store.updateShowTimeString();
  expect(store.showTimeString).toBe('--:--:--');
  store.setProps(props);
  expect(store.showTimeString).toBe(clock);
  expect(store.state).toMatchObject({ color, label });
});

const { noPunch, normal, lackCard } = PunchStatus;
const planDto = { id: 'p', planShortName: '日班', planType: 0, officeTime: '08:00', closingTime: '18:00' };
const patched = { patchCardStatus: PatchCardStatus.GO_PATCH };

test.each<[string, 'past' | 'current', Partial<DaySignData>, PunchStatus, PunchStatus]>([
  ['before half of the shift', 'current', { serverTime: `${day} 12:59` }, noPunch, noPunch],
  ['after half of the shift', 'current', { serverTime: `${day} 13:01` }, lackCard, noPunch],
  ['without times for the shift', 'current', { planDto: { ...planDto, officeTime: undefined, closingTime: undefined } }, noPunch, noPunch],
  ['on a past day', 'past', {}, lackCard, lackCard],
  ['on a past day off', 'past', { planDto: { ...planDto, planType: 1 } }, normal, normal],
  ['on a past day without a shift, only come', 'past', { planDto: undefined, punchInTime: day, startStatus: normal }, normal, lackCard],
  ['after a correction', 'past', { toWorkAttrDto: patched, punchInTime: day, startStatus: lackCard }, normal, lackCard],
])('punches %s', (_, when, data, go, off) => {
  const signData: DaySignData = { serverTime: `${day} 20:00`, userName: '', planDto, beOut: BeOut.NotField, ...data };
  const punches = punchesOf(signData, { schedule: scheduleOf(signData, day), isPast: when === 'past', isCurrent: when === 'current' });
  expect([punches.go.actualSignStatus, punches.off.actualSignStatus]).toEqual([go, off]);
});
