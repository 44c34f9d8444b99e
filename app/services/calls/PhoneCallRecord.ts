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
  calleeNum?: string;
  callee?: string;
  operator?: string;
  userName?: string;
  userId?: string;
  parentName?: string;
  familyName?: string;
  createdAt?: string;
  startTime?: string;
  /** Both in seconds. */
  callLastsTime?: number;
  duration?: number;
  callUrl?: string;
  tapeUrl?: string;
  canOperation?: boolean;
}

/** What the phone's own dialler reports of a call: times in seconds on iPhones, in milliseconds on Android. */
export interface LocalCallResult {
  startTime: number | string;
  endTime: number | string;
  callTime: number | string;
  phoneNumber: string;
}
