/** A telephone call; each list fills fields of its own. */
export interface PhoneCallRecord {
  id?: string;
  callRecordId?: string;
  /** 1 came in, everything else went out. */
  callType?: number;
  contactNumber?: string;
  toPhone?: string;
  callerNumber?: string;
  calleeNumber?: string;
  callerNum?: string;
  calleeNum?: string;
  callee?: string;
  operator?: string;
  userName?: string;
  userId?: string;
  parentName?: string;
  familyName?: string;
  createdAt?: string;
  startTime?: string;
  contactTime?: string;
  /** Both in seconds. */
  callLastsTime?: number;
  duration?: number;
  /** Addresses of the recording. */
  callUrl?: string;
  tapeUrl?: string;
  callContent?: string;
  /** The departments and roles of the colleague who spoke. */
  depNameList?: string[];
  userRoleDTO?: { name: string }[];
  /** Whether the user may write down what was said. */
  canOperation?: boolean;
}

/** Tells a call from the others of its list, where it may have no id: each list has names of its own for the numbers and the time. */
export const callKey = ({ id, callRecordId, ...call }: PhoneCallRecord) =>
  id ??
  callRecordId ??
  [call.callerNum, call.calleeNum, call.contactTime, call.contactNumber, call.toPhone, call.startTime, call.createdAt].join();

/** What was said in a call, as somebody has written it down. Without fields if nobody has. */
export interface CallContent {
  id?: string;
  toPhone?: string;
  operator?: string;
  /** Only calls with parents have one. */
  nextContactTime?: string;
  callContent?: string;
}

/** What the phone's own dialler reports of a call: times in seconds on iPhones, in milliseconds on Android. */
export interface LocalCallResult {
  startTime: number | string;
  endTime: number | string;
  callTime: number | string;
  phoneNumber: string;
}
