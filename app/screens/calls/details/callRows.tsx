import type { PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { Time } from '../../../services/utils/Time';
import type { DetailsRow } from '../../../ui/details/DetailsView';
import { isStrNull, isTimeNull } from '../../../ui/details/formatters';
import { RecordingRows } from '../recording/RecordingRows';

const row = (children: string, extra?: string): DetailsRow => ({ children, extra: isStrNull(extra) });

export const lengthText = (seconds?: number) => (seconds ? Time.getTimeStr(seconds) : undefined);

const INCOMING = 1;
export const directionText = (callType?: number) => (callType === INCOMING ? '呼入' : '呼出');

const recording = (url?: string, lowGray = false): DetailsRow => ({ type: 5, children: <RecordingRows url={url} />, lowGray });

export const parentCallRows = (call: PhoneCallRecord) => [
  row('联系时间', isTimeNull(call.createdAt)),
  row('操作人', call.operator),
  row('家长姓名', call.parentName),
  row('被叫号码', call.contactNumber),
  row('通话时长', lengthText(call.callLastsTime)),
  row('外呼类型', directionText(call.callType)),
  recording(call.callUrl, true),
];

export const studentCallRows = (call: PhoneCallRecord) => [
  row('回访时间', isTimeNull(call.createdAt)),
  row('操作人', call.operator),
  row('回访对象', call.callee),
  row('被叫号码', call.toPhone),
  row('通话时长', lengthText(call.duration)),
  recording(call.tapeUrl),
];

export const outboundCallRows = (call: PhoneCallRecord) => [
  row('员工姓名', call.userName),
  row('家长姓名', call.familyName),
  row('主叫号码', call.callerNumber),
  row('被叫号码', call.calleeNumber),
  row('通话时长', lengthText(call.callLastsTime)),
  row('外呼类型', directionText(call.callType)),
  recording(call.callUrl),
];

export const managedCallRows = (call: PhoneCallRecord): DetailsRow[] => [
  row('部门', call.depNameList?.join(',')),
  row('角色', call.userRoleDTO?.map(({ name }) => name).join(',')),
  row('员工姓名', call.userName),
  row('家长姓名', call.parentName),
  row('主叫号码', call.callerNum),
  row('被叫号码', call.calleeNum),
  row('通话时长', lengthText(call.duration)),
  row('外呼类型', directionText(call.callType)),
  row('联系时间', isTimeNull(call.contactTime)),
  recording(call.callUrl),
  { children: '通话内容', type: 1, extra: call.callContent },
];
