import { waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { setAttendanceClock } from '../../../../sandbox/api/attendance/testActions';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { locate } from '../../../native/location';
import { navigate } from '../../../navigation/NavigationService';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { PunchCardApi } from '../PunchCardApi';
import { SendResult } from './sendPunch';
import { SignStore } from './SignStore';

jest.mock('../../../native/location', () => ({ locate: jest.fn() }));
jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));
jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn() }));

const TEACHER = 4;
const SCHOOL = { longitude: 116.4462, latitude: 39.9213, address: '学校' };
const HOME = { longitude: 116.3, latitude: 39.95, address: '家' };
const tuesday = dayjs('2027-03-09');

const stand = (place: typeof SCHOOL) => jest.mocked(locate).mockResolvedValue(place);
let world: ReturnType<typeof connectSandbox>['world'];

beforeEach(async () => {
  jest.clearAllMocks();
  const sandbox = connectSandbox();
  world = sandbox.world;
  await StorageHelper.clear();
  await sandbox.signIn(TEACHER, 't1-o-2');
});

test('whoever opened the page at home and comes back to it at the school punches in there', async () => {
  setAttendanceClock(world, tuesday.hour(7).minute(40));
  const store = new SignStore();
  stand(HOME);
  await store.initData();
  stand(SCHOOL);
  store.comeBack();
  await store.onSignClick('go')(0)();
  expect(navigate).not.toHaveBeenCalled();
  expect(store.signData).toMatchObject({ startStatus: 'normal', beOut: 0, toWorkAttrDto: { poi: SCHOOL.address } });
});

test('a clock that was put right and a punch on another phone are seen when somebody is back', async () => {
  setAttendanceClock(world, tuesday.hour(7).minute(40));
  stand(SCHOOL);
  const store = new SignStore();
  await store.initData();
  const ahead = store.diffTime as number;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3 * 3_600_000);
  setAttendanceClock(world, tuesday.hour(7).minute(50));
  await PunchCardApi.sendSignRequest({ cardType: 0, ...SCHOOL, poi: '学校', photo: [] });
  store.comeBack();
  await waitFor(() => expect(store.signData!.punchInTime).toBeDefined());
  clock.mockRestore();
  expect(ahead - (store.diffTime as number)).toBeGreaterThan(3 * 3_600_000);
});

test('a phone that was not found is looked for at the next press, which does not punch yet', async () => {
  setAttendanceClock(world, tuesday.hour(7).minute(40));
  const store = new SignStore();
  jest.mocked(locate).mockRejectedValue(new Error('定位失败'));
  await store.initData();
  stand(SCHOOL);
  const press = store.onSignClick('go');
  await press(0)();
  expect(store.signData!.punchInTime).toBeUndefined();
  await press(0)();
  expect(store.signData!.punchInTime).toBeDefined();
});

test('whoever updates a punch while the phone is not found has it updated once it is', async () => {
  stand(SCHOOL);
  const store = new SignStore();
  setAttendanceClock(world, tuesday.hour(17));
  for (const cardType of [0, 1]) await PunchCardApi.sendSignRequest({ cardType, ...SCHOOL, poi: '学校', photo: [], remark: '提前走' });
  jest.mocked(locate).mockRejectedValue(new Error('定位失败'));
  await store.initData();
  setAttendanceClock(world, tuesday.hour(18).minute(5));
  stand(SCHOOL);
  const updated = store.onOffUpdateSignClick();
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await updated;
  expect(store.signData).toMatchObject({ endStatus: 'normal', afterWorkAttrDto: { remark: '提前走' } });
});

test('whoever was on time and got no answer is not punched in again when they are late', async () => {
  setAttendanceClock(world, tuesday.hour(7).minute(59));
  stand(HOME);
  const store = new SignStore();
  await store.initData();
  const punch = store.sendSignRequest('go');
  breakLink('saveOrUpdate', 'after');
  expect(await punch('陪考', ['photo'])).toBe(SendResult.notDone);
  setAttendanceClock(world, tuesday.hour(8).minute(5));
  expect(await punch('陪考', ['photo'])).toBe(SendResult.sent);
  expect(await PunchCardApi.getSignData({})).toMatchObject({ startStatus: 'normal', toWorkAttrDto: { remark: '陪考' } });
});

test('a phone that was put away before it was found punches nobody in hours later', async () => {
  setAttendanceClock(world, tuesday.hour(7).minute(58));
  const store = new SignStore();
  stand(SCHOOL);
  await store.initData();
  const clock = jest.spyOn(Date, 'now');
  const now = Date.now();
  jest.mocked(locate).mockImplementationOnce(async () => {
    clock.mockReturnValue(now + 3 * 3_600_000);
    return SCHOOL;
  });
  await store.onSignClick('go')(0)();
  clock.mockRestore();
  expect((await PunchCardApi.getSignData({})).punchInTime).toBeUndefined();
});

test('a question that was left open over the night punches nobody out in the morning', async () => {
  stand(SCHOOL);
  const store = new SignStore();
  setAttendanceClock(world, tuesday.hour(18).minute(5));
  for (const cardType of [0, 1]) await PunchCardApi.sendSignRequest({ cardType, ...SCHOOL, poi: '学校', photo: [] });
  await store.initData();
  const asked = store.onOffUpdateSignClick();
  setAttendanceClock(world, tuesday.add(1, 'day').hour(7));
  await store.initData();
  jest.mocked(ModalAlert).mock.lastCall![0].onPress!();
  await asked;
  const { punchInTime, punchOutTime } = await PunchCardApi.getSignData({});
  expect([punchInTime, punchOutTime]).toEqual([undefined, undefined]);
});
