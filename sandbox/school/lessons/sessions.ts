import { crc32 } from 'node:zlib';
import type { AbnormalCourseType } from '../../../app/services/timetables/ExceptionRecord';
import type { SignInStatus, SignInType } from '../../../app/services/timetables/RollCall';

export interface Attendance {
  status: SignInStatus;
  type: SignInType;
  reason?: string;
  /** Address of the picture that the child was signed in by. */
  faceUrl?: string;
}

/** A file that was linked to a lesson; those after the first replaced another one. */
export interface Handout {
  id: string;
  /** In the cloud disk. */
  fileId: string;
  name: string;
  createdAt: string;
  /** 1 is the student's reason, 2 the teacher's. */
  replaceType?: number;
  reason?: string;
}

/** What somebody said of a lesson that did not go as planned. */
export interface Explanation {
  id: string;
  kind: AbnormalCourseType;
  createdAt: string;
  /** User id. */
  createdBy: string;
  /** 1 is the teacher's reason, 2 the student's. */
  reasonType: number;
  reason: string;
  work?: number;
  actualStartTime?: string;
  actualEndTime?: string;
}

/** What became of a planned lesson. */
export interface Session {
  startedAt?: string;
  endedAt?: string;
  /** By student id. Children who are missing were not called yet. */
  attendance: Map<string, Attendance>;
  /** The last one counts. */
  handouts: Handout[];
  /** `hours` are those of all children together. */
  consumption?: { time: string; hours: number; by: string };
  explanation?: Explanation;
}

/** The number of the record about a lesson that did not go as planned. */
export const recordNumber = ({ id }: { id: string }) => `YC${String(crc32(id) % 10 ** 8).padStart(8, '0')}`;

/** By lesson id. */
export type Sessions = Map<string, Session>;

export function sessionOf(sessions: Sessions, { id }: { id: string }) {
  let session = sessions.get(id);
  if (!session) sessions.set(id, (session = { attendance: new Map(), handouts: [] }));
  return session;
}
