import type { CourseStatus } from './CourseStatus';

/** Whether a child was there. */
export enum SignInStatus {
  notSign = 0,
  signed = 1,
  leave = 2,
  truancy = 3,
}

/** How a child was signed in. */
export enum SignInType {
  none = 0,
  byHand = 1,
  byFace = 2,
}

export enum PersonGender {
  GIRL = 0,
  BOY = 1,
}

export interface RollCallRow {
  studentId: string;
  studentName: string;
  gender: PersonGender;
  signInStatus: SignInStatus;
  studentSn: string;
  /** Its label. */
  grade: string;
  /** Hours that are left. */
  residueValidPeriod?: number;
  /** The card that pays for the lesson. */
  periodCardBankId: string;
}

export interface RollCall {
  courseStatus: CourseStatus;
  /** Counts all children, whatever was searched for. */
  statistics: { total: number; unSignIn: number; leave: number; truant: number };
  listData: RollCallRow[];
}

export interface StudentAttendance {
  name: string;
  grade: string;
  familyPhone: string;
  signInStatus: SignInStatus;
  signInType?: SignInType | -1 | 3;
  /** Why the state was last changed by hand. */
  signInChangeReason?: string;
  /** The picture with which the child was signed in; anybody can load it. */
  signInFaceUrl?: string;
  /** The child's own photo, which only a signed address opens. */
  studentFaceUrl?: string;
}
