import type { ExamResultType } from './Exam';

export enum TaskType {
  GROWTYPE = 1,
  OTHER = 2,
}

export enum TaskStatus {
  EXPIRED = -1,
  /** In progress. */
  PADDING = 1,
  COMPLETED = 2,
}

export enum TaskLockType {
  UNAVAILABLE = -1,
  AVAILABLE = 1,
}

export enum TaskStageStatus {
  FINISHED = 1,
  UNFINISHED = 2,
  PROCESSING = 3,
}

export enum TaskFinishStatus {
  FINISHED = 1,
  UNFINISHED = 2,
}

export enum TaskEventType {
  WORK = 10,
  LEARNING_DATABASE = 20,
  LEARNING_CLOUD_DISK = 21,
  EXAMINATION = 30,
}

/** What a work target counts. */
export enum EventUnit {
  PIECE = 1,
  CLASS = 2,
  /** In fen. */
  MONEY = 3,
}

export enum RewardEnum {
  MONEY = 1,
  EXPERIENCE = 2,
  INTEGRAL = 3,
  PRESTIGE = 4,
  CERTIFICATE = 5,
}

export interface TaskEvent {
  /** Every call about an event takes it, also as `taskId`. */
  id: string;
  name: string;
  /** Place within the stage. */
  orders: number;
  actualEventType: TaskEventType;
  lockStatus: TaskLockType;
  completeStatus: TaskFinishStatus;
  /** What a study event opens: an entry of the teaching library, or a file of the cloud disk. */
  fileId?: string;
  work?: { completeCount?: number; targetCount?: number; type: EventUnit };
  /** Empty before the first attempt. */
  paper?: { score?: number; totalScore?: number; completeStatus?: ExamResultType };
}

export interface TaskStage {
  id: string;
  /** Shown after "阶段". */
  stage: number;
  status: TaskStageStatus;
  lockStatus: TaskLockType;
  /** In any order. */
  taskEvents?: TaskEvent[];
}

/** A task that somebody has for one of their roles. Lists leave out what only the detail shows. */
export interface GrowUserTask {
  id: string;
  taskName: string;
  growType: TaskType;
  growStatus: TaskStatus;
  publisher: string;
  publisherAvatar: string;
  roleName: string;
  roleLevelName: string;
  endTime: string;
  /** In percent; it can be more than 100. */
  progress?: number;
  /** How many events there are. */
  totalCount?: number;
  /** In fen. */
  money?: number;
  experience?: number;
  integral?: number;
  prestige?: number;
  /** Names of what the task awards. */
  certificates?: string[];
  stages?: TaskStage[];
}

/** How far somebody is with one work target. */
export interface WorkEventDetail {
  completeCount?: number;
  targetCount?: number;
  type: EventUnit;
  unlockTime: string;
  eventName: string;
  /** What is counted. */
  sysPieceSourceName: string;
}

/** The user's most recent task. */
export interface LatestTask {
  /** With 1 its role is the one to begin with. */
  type: number;
  roleId: string;
}

export interface TaskFilter {
  roleId?: string;
  taskName?: string;
  growType?: TaskType;
  growStatus?: TaskStatus;
  /** By the last operation, by the day of publishing (both newest first), or by how far it is done. */
  sort?: 1 | 2 | 3;
}
