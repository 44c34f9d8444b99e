import Big from 'big.js';

/** What somebody enters of a test result. Points travel in tenths: 95.5 of 100 is 955 of 1000. */
export interface ScoreEntry {
  examName: string;
  subject: string;
  examDate: Date | string;
  totalScore?: number;
  /** -1 when the student was absent, missing when nobody knows. */
  score?: number;
  /** 1 elsewhere than in the institution. */
  scoreFrom?: 0 | 1;
  ranking?: string;
  gradeRanking?: string;
  comment?: string;
  /** Addresses of pictures of the paper. */
  images?: string[];
}

export interface ScoredStudent {
  studentId: string;
  studentName: string;
  studentSn: string;
}

/** One score as its detail reads it; `operator` is the person who added it. */
export interface ScoreRecord extends ScoreEntry, ScoredStudent {
  id: string;
  operator: string;
  canOperation: boolean;
}

/** A score as lists read it. */
export interface ListedScore extends Omit<ScoreRecord, 'operator' | 'canOperation' | 'images' | 'comment'> {
  operator: { name: string };
  studentAvatar?: string;
}

/** What the list of a single student says of each. */
export type StudentScore = Pick<ListedScore, 'id' | 'examName' | 'examDate' | 'subject' | 'score' | 'totalScore' | 'operator'>;

export const ABSENT = -1;

export const isAbsent = (score = 0) => score < 0;

/** Rounds first: a second decimal place would otherwise show as 85.57000000000001. */
export const toPoints = (tenths = 0) => Number((tenths / 10).toPrecision(12));

export const toTenths = (points: string) => new Big(points).times(10).toNumber();

export const scoreSources = [
  { id: 0 as const, name: '机构内' },
  { id: 1 as const, name: '机构外' },
];
