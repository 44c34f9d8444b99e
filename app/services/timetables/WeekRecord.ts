export enum LockStatus {
  unLock = 0,
  lock = 1,
}

/** What a teacher's slot was set aside for. */
export interface SlotRule {
  id: string;
  status: LockStatus;
  /** Names. A list that was not set is missing or empty. */
  grades?: string[];
  subjects?: string[];
  /** Ranges of class sizes, as they are shown. */
  personCounts?: string[];
}

/** The lesson that takes a slot. */
export interface SlotGroup {
  /** The id of the class group. */
  id: string;
  /** The id of the lesson, which all of its slots share. */
  scheduleId: string;
  name: string;
  /** 1 for a lesson on leave. */
  status: number;
  /** How many slots in a row the lesson takes. */
  length: number;
}

export interface ScheduleSlot {
  id: string;
  sequence: number;
  startTime: string;
  endTime: string;
  rule?: SlotRule;
  group?: SlotGroup;
  /** The caller may delete and repeat the rule. */
  visibleBtn?: boolean;
}

/** One day of a week timetable. All days of a week have the same slots. */
export interface ScheduleDay {
  date: string;
  info?: ScheduleSlot[];
}
