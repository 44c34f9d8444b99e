import * as seat from '../../native/callSeat';
import * as phone from '../../native/localCall';
import { AppStore, CalledParty } from '../AppStore';
import { type Notice, setNotice } from '../notices/notice';
import { TenantEnv } from '../session/TenantEnv';
import * as callSeat from './callSeat';
import { addOutboundRecord, dial, dialWays, onCallEndHandle } from './dialling';

const { parent, student, visitor, colleague } = CalledParty;

const call = { startTime: 1, endTime: 2, callTime: 1, phoneNumber: '13900139000' };
const callee = (id: string, more = {}) => ({
  phone: '13900139000',
  id,
  name: '李建军',
  callingOptions: () => ({ key: id, name: '李建军', familyId: id }),
  ...more,
});

/** What the platform is told, and for which organisation. */
let records: Record<string, any>;
let organisations: unknown[];
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

let callout: jest.SpyInstance;
let hangUp: jest.SpyInstance;

beforeEach(() => {
  records = {};
  organisations = [];
  globalThis.answerRequest = async (config) => {
    records[config.url!.split('/').pop()!] = JSON.parse(config.data);
    organisations.push(config.headers.get('VKTO'));
    return { data: null, status: 200, statusText: '', headers: {}, config };
  };
  callout = jest.spyOn(seat, 'callout').mockResolvedValue(undefined);
  hangUp = jest.spyOn(seat, 'hangUp').mockResolvedValue(undefined);
  jest.spyOn(phone, 'callLocally').mockResolvedValue(call);
  jest.spyOn(callSeat, 'checkSeat').mockResolvedValue(true);
  AppStore.setCallRegistered(true);
  AppStore.clearIsCalling();
});

afterEach(() => jest.restoreAllMocks());

test('only a seat that is signed in calls outside, and never a colleague', () => {
  AppStore.offerCall(parent, callee('f1'));
  expect(dialWays()).toHaveLength(3);
  AppStore.offerCall(colleague, callee('f1'));
  expect(dialWays()).toEqual(['本地号码拨打']);
  AppStore.setCallRegistered(false);
  AppStore.offerCall(parent, callee('f1'));
  expect(dialWays()).toEqual(['本地号码拨打']);
});

test('during a call whoever is called can be hung up, and nobody else called', () => {
  AppStore.offerCall(parent, callee('f1'));
  dial('外呼系统加拨0');
  expect(callout).toHaveBeenLastCalledWith('013900139000');
  expect(AppStore.callVisible).toBe(false);

  AppStore.offerCall(parent, callee('f2'));
  dial('外呼系统拨打');
  dial('本地号码拨打');
  expect(callout).toHaveBeenCalledTimes(1);
  expect(phone.callLocally).not.toHaveBeenCalled();
  expect(hangUp).not.toHaveBeenCalled();

  AppStore.offerCall(parent, callee('f1'));
  dial('外呼系统拨打');
  expect(hangUp).toHaveBeenCalledTimes(1);
  onCallEndHandle();
  dial('外呼系统拨打');
  expect(callout).toHaveBeenLastCalledWith('13900139000');
});

test('a seat that cannot call says so, and the next call can be tried', async () => {
  const text = jest.fn();
  setNotice({ text } as Partial<Notice> as Notice);
  callout.mockRejectedValueOnce(new TypeError());
  AppStore.offerCall(parent, callee('f1'));
  dial('外呼系统拨打');
  await settled();
  expect(text).toHaveBeenCalledWith('呼叫失败，请重试');
  dial('外呼系统拨打');
  expect(callout).toHaveBeenCalledTimes(2);
});

test.each([
  ['a parent', parent, ['user-call']],
  ['a parent of a list of visits', visitor, ['call']],
  ['a colleague', colleague, []],
])('a call to %s with the phone itself leaves its own record', async (_, party, kept) => {
  AppStore.offerCall(party, callee('f1'));
  dial('本地号码拨打');
  await settled();
  expect(Object.keys(records)).toEqual(kept);
  for (const kind of kept) expect(records[kind]).toMatchObject({ familyId: 'f1', duration: 1, toPhone: '13900139000' });
});

test('whoever offers the call may keep its record', async () => {
  const cb = jest.fn();
  AppStore.offerCall(student, callee('13900139000', { cb, cbId: 's1' }));
  dial('本地号码拨打');
  await settled();
  expect(cb).toHaveBeenCalledWith('s1', call, { VKTT: null, VKTO: null });
});

test('a call is recorded where it was made, although the user has gone on to another organisation', async () => {
  await TenantEnv.saveEnv([{ id: 't1', name: '', orgs: ['east', 'west'].map((id) => ({ id, name: id })) }]);
  jest.spyOn(phone, 'callLocally').mockImplementation(async () => {
    await TenantEnv.switchOrgId('west');
    return call;
  });
  AppStore.offerCall(parent, callee('f1'));
  dial('本地号码拨打');
  await settled();
  expect(organisations).toEqual(['east']);

  dial('外呼系统拨打');
  await TenantEnv.switchOrgId('east');
  await addOutboundRecord('data');
  expect(organisations).toEqual(['east', 'west', 'west']);
});

test("a student's contact is named in the record of their own call alone", async () => {
  AppStore.setStuCallee('李妈妈');
  AppStore.offerCall(student, callee('s1', { callingOptions: () => ({ key: 's1', name: '李妈妈', studentId: 's1' }) }));
  dial('外呼系统拨打');
  await addOutboundRecord('data');
  const contact = { cusData: 'data', toPhone: '13900139000' };
  expect(records).toEqual({
    'user-contact': { ...contact, studentId: 's1', callee: '李妈妈' },
    callRelate: { cusData: 'data', studentId: 's1' },
  });

  onCallEndHandle();
  AppStore.offerCall(parent, callee('f1'));
  dial('外呼系统拨打');
  await addOutboundRecord('data');
  expect(records['user-contact']).toEqual({ ...contact, familyId: 'f1' });
});

test('a call is recorded for whoever was called, although the seat could not be checked and somebody else was looked up', async () => {
  jest.spyOn(callSeat, 'checkSeat').mockRejectedValue(new Error());
  AppStore.offerCall(parent, callee('f1'));
  dial('外呼系统加拨0');
  AppStore.offerCall(colleague, callee('13700137000', { phone: '13700137000' }));
  await addOutboundRecord('data');
  expect(records['user-contact']).toEqual({ cusData: 'data', toPhone: '013900139000', familyId: 'f1' });
});
