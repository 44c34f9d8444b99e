import type { CourseStatus } from './CourseStatus';

/** The handout that is linked to a lesson. */
export interface LinkedHandout {
  /** The id of the link itself. */
  id: string;
  /** The id of the file in the cloud disk. */
  handoutId: string;
  name: string;
}

/** A lesson as the day's list holds it; other screens are opened with it. */
export interface CourseRecord {
  scheduleId: string;
  /** The state that the lesson had when the list was loaded. */
  status: CourseStatus;
  startTime: string;
  endTime: string;
  studentGroupId: string;
  studentGroupName: string;
  studentGroupSn: string;
  studentNames?: string[];
  /** The period card whose hours the lesson consumes. */
  configPeriodCardBaseName: string;
  subject: string;
  teacher?: string;
  scheduleHandoutDto?: LinkedHandout;
  actualStartTime?: string;
  actualEndTime?: string;
}

export interface CourseDetail {
  scheduleInfo: {
    scheduleId: string;
    status: CourseStatus;
    scheduleTimeInfo?: { date: string; startTime: string; endTime: string }[];
    studentGroupSn: string;
    studentGroupName: string;
    configPeriodCardBaseName: string;
    subject: string;
    teacher?: string;
    studentNames?: string[];
    schedulePerson: string;
  };
  operateInfo?: { startTime?: string; endTime?: string };
  consumeInfo?: { consumeTime?: string; consumePeriod?: number; consumePerson?: string };
}

/** How many children of a lesson were there, and who of the others pays for it. */
export interface SignStatistics {
  signIn: number;
  unSignIn: number;
  leave: number;
  truant: number;
  /** Names the kind of lesson whose rule applies. */
  type: string;
  truantConsume: boolean;
  leaveConsume: boolean;
}

/** A student in the list of a lesson's students. */
export interface LessonStudent {
  name: string;
  /** 0 is a girl. */
  gender: 0 | 1;
  grade: string;
  periodCardName: string;
  /** "正常", or what is out of the ordinary. */
  attendStatus: string;
  residueValidPeriod?: number;
}
