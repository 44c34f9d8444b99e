import type { EventUnit, TaskEventType, TaskType } from '../../../app/services/tasks/GrowthTask';

export interface GrowEvent {
  id: string;
  name: string;
  orders: number;
  kind: TaskEventType;
  /** When it can be worked on: with its stage, from the start, or after the event before it. */
  opens: 'withStage' | 'always' | 'afterPrevious';
  work?: { type: EventUnit; completed: number; target: number; source: string };
  /** What a study event opens on the cloud disk. */
  fileId?: string;
  isLearned?: boolean;
  paperId?: string;
}

export interface GrowTask {
  id: string;
  userId: string;
  orgId: string;
  roleId: string;
  roleName: string;
  roleLevelName: string;
  name: string;
  kind: TaskType;
  /** User id. */
  publisher: string;
  publishedAt: string;
  operatedAt: string;
  endTime: string;
  /** Once done it stays so. */
  completedAt?: string;
  /** Money in fen. */
  rewards: { money: number; experience: number; integral: number; prestige: number };
  /** Names of certificates. */
  certificates: string[];
  stages: GrowEvent[][];
}

/** One sitting of an exam. */
export interface Attempt {
  id: string;
  eventId: string;
  paperId: string;
  userId: string;
  startedAt: number;
  submittedAt?: number;
  /** Ids of the chosen options, by question. */
  answers: Map<string, string[]>;
}

export interface Reward {
  id: string;
  userId: string;
  orgId: string;
  /** One of the four kinds of income. */
  type: number;
  name: string;
  /** In fen for money; what is taken back is negative. */
  num: number;
  earnedAt: string;
  /** Missing while it waits to be paid out. */
  sentAt?: string;
}
