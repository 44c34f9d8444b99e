import { callout, hangUp, isBusy } from '../../native/callSeat';
import { callLocally } from '../../native/localCall';
import { AppStore, CalledParty, type Callee } from '../AppStore';
import { emitAppEvent } from '../appEvents';
import { checkSeat } from './callSeat';
import { CallRecord } from './CallRecord';
import { ParentApi } from '../parents/ParentApi';
import type { LocalCallResult } from './PhoneCallRecord';

export type DialWay = '本地号码拨打' | '外呼系统拨打' | '外呼系统加拨0';

/** The ways to call the present callee. */
export const dialWays = (): DialWay[] =>
  AppStore.isCallRegistered && AppStore.idCallType !== CalledParty.colleague
    ? ['本地号码拨打', '外呼系统拨打', '外呼系统加拨0']
    : ['本地号码拨打'];

const localRecords: Partial<Record<CalledParty, (id: string, call: LocalCallResult) => Promise<unknown>>> = {
  [CalledParty.parent]: ParentApi.addParentCallFormRecord,
  [CalledParty.visitor]: ParentApi.addCallRecord,
};

const seatRecords: Partial<Record<CalledParty, typeof CallRecord.subCallContent>> = {
  [CalledParty.parent]: CallRecord.subCallContent,
  [CalledParty.student]: CallRecord.subStuCallContent,
};

/** The client has told the user of a record that could not be kept; the call itself goes on. */
const keep = (record?: Promise<unknown>) => void record?.catch((error) => console.log('Call Add Record Error', error));

async function dialLocally({ phone, id, cb, cbId = id }: Callee) {
  const party = AppStore.idCallType;
  const call = await callLocally(phone);
  if (!call) return;
  if (cb) cb(cbId, call);
  else keep(localRecords[party]?.(cbId, call));
}

/** Whoever the seat is calling: by the time that it rings the user may be looking at how to call somebody else. */
let seatCall = { party: CalledParty.visitor, toPhone: '', callee: '' };

function dialThroughSeat({ phone, id, name, needUpdate, callingOptions }: Callee, prefix: string) {
  if (isBusy()) return;
  const number = prefix + phone;
  const party = AppStore.idCallType;
  seatCall = { party, toPhone: number, callee: party === CalledParty.student ? AppStore.stuCallee : '' };
  AppStore.setIsCalling(callingOptions(number));
  AppStore.setCallboundInfo({ phone: number, id, name, needUpdate, callingOptions });
  callout(number, { onCallRing: (cusData) => keep(addOutboundRecord(cusData)), onCallEnd: onCallEndHandle });
  if (needUpdate) emitAppEvent('ReRenderParentListScreen');
}

/** Calls the present callee. Whoever is being called already is hung up instead, and nobody else can be called until then. */
export function dial(way: DialWay) {
  const { isCalling, calhounInfo } = AppStore;
  AppStore.setCallVisible(false);
  if (isCalling.key) return isCalling.key === calhounInfo.id ? keep(hangUp()) : undefined;
  if (way === '本地号码拨打') keep(dialLocally(calhounInfo));
  else dialThroughSeat(calhounInfo, way === '外呼系统加拨0' ? '0' : '');
}

/** Ties a ringing call through the seat to whoever is called. */
export async function addOutboundRecord(cusData: unknown) {
  const { party, ...call } = seatCall;
  const { familyId, studentId } = AppStore.isCalling;
  const whom = familyId ? { familyId } : { studentId };
  if (!(await checkSeat())) return;
  keep(seatRecords[party]?.({ cusData, ...call, ...whom }));
  await ParentApi.addOutboundRecord({ cusData, ...whom });
}

export function onCallEndHandle() {
  AppStore.clearIsCalling();
  emitAppEvent('ReRenderParentListScreen');
}
