import { callout, hangUp, isBusy } from '../../native/callSeat';
import { callLocally } from '../../native/localCall';
import { AppStore, CalledParty, type Callee } from '../AppStore';
import { emitAppEvent } from '../notices/appEvents';
import { notice } from '../notices/notice';
import { ParentApi } from '../parents/ParentApi';
import { type OrganisationHeaders, TenantEnv } from '../session/TenantEnv';
import { CallRecord } from './CallRecord';
import { checkSeat } from './callSeat';

export type DialWay = '本地号码拨打' | '外呼系统拨打' | '外呼系统加拨0';

/** The ways in which the chosen person can be called. */
export const dialWays = (): DialWay[] =>
  AppStore.isCallRegistered && AppStore.idCallType !== CalledParty.colleague
    ? ['本地号码拨打', '外呼系统拨打', '外呼系统加拨0']
    : ['本地号码拨打'];

const localRecords: Partial<Record<CalledParty, Callee['cb']>> = {
  [CalledParty.parent]: ParentApi.addParentCallFormRecord,
  [CalledParty.visitor]: ParentApi.addCallRecord,
};

const seatRecords: Partial<Record<CalledParty, typeof CallRecord.subCallContent>> = {
  [CalledParty.parent]: CallRecord.subCallContent,
  [CalledParty.student]: CallRecord.subStuCallContent,
};

/** Ignores a failure: the HTTP client has told the user, and the call itself continues. */
const keep = (record?: Promise<unknown>) => void record?.catch((error) => console.log('Call Add Record Error', error));

async function dialLocally({ phone, id, cb, cbId = id }: Callee) {
  const party = AppStore.idCallType;
  AppStore.calledId = id;
  const organisation = await TenantEnv.getHeaders();
  const call = await callLocally(phone);
  if (!call) return;
  await (cb ?? localRecords[party])?.(cbId, call, organisation);
  emitAppEvent('ReRenderParentListScreen');
}

interface SeatCall {
  party: CalledParty;
  toPhone: string;
  callee: string;
  organisation?: Promise<OrganisationHeaders>;
}

/** The current call of the seat. It is remembered here, because the user may choose the next person, or organisation, before it rings. */
let seatCall: SeatCall = { party: CalledParty.visitor, toPhone: '', callee: '' };

function dialThroughSeat({ phone, id, name, needUpdate, callingOptions }: Callee, prefix: string) {
  if (isBusy()) return;
  AppStore.calledId = id;
  const number = prefix + phone;
  const party = AppStore.idCallType;
  seatCall = {
    party,
    toPhone: number,
    callee: party === CalledParty.student ? AppStore.stuCallee : '',
    organisation: TenantEnv.getHeaders(),
  };
  AppStore.setIsCalling(callingOptions(number));
  AppStore.setCallboundInfo({ phone: number, id, name, needUpdate, callingOptions });
  void callout(number).catch(() => {
    notice.text('呼叫失败，请重试');
    onCallEndHandle();
  });
  if (needUpdate) emitAppEvent('ReRenderParentListScreen');
}

/** Calls the chosen person. If that person is being called already, hangs up instead; during a call to somebody else it does nothing. */
export function dial(way: DialWay) {
  const { isCalling, calhounInfo } = AppStore;
  AppStore.setCallVisible(false);
  if (isCalling.key) return isCalling.key === calhounInfo.id ? keep(hangUp()) : undefined;
  if (way === '本地号码拨打') keep(dialLocally(calhounInfo));
  else dialThroughSeat(calhounInfo, way === '外呼系统加拨0' ? '0' : '');
}

/** Links a ringing call of the seat to the person called. */
export async function addOutboundRecord(cusData: unknown) {
  const { party, organisation, ...call } = seatCall;
  const { familyId, studentId } = AppStore.isCalling;
  const whom = familyId ? { familyId } : { studentId };
  // If the check fails, the call goes on, and the person called is remembered all the same.
  if (!(await checkSeat().catch(() => true))) return;
  const headers = await organisation;
  keep(seatRecords[party]?.({ cusData, ...call, ...whom }, headers));
  await ParentApi.addOutboundRecord({ cusData, ...whom }, headers);
  // A short call is over before the platform knows whose it was.
  if (!AppStore.isCalling.key) emitAppEvent('ReRenderParentListScreen');
}

/** For calls in both directions. */
export function onCallEndHandle() {
  AppStore.clearIsCalling();
  emitAppEvent('ReRenderParentListScreen');
}
