export enum ExamResultType {
  NotTested = 1,
  Pass = 2,
  Failed = 3,
}

export enum ExamQuestionType {
  SingleChoice = 1,
  MultipleChoice = 5,
  Judgment = 10,
}

export enum ExamAnswerType {
  Correct = 1,
  Error = -1,
}

/** How a question was answered. */
export enum ExamQuestionStatus {
  Error = -1,
  Half = 5,
  Correct = 10,
}

export const UNLIMITED = 2147483647;

export interface ExamPaperInfo {
  eventId: string;
  paperName: string;
  /** In minutes; 0 for as long as one likes. */
  maxTime?: number;
  totalScore: number;
  passingScore?: number;
  /** Attempts left, or `UNLIMITED`. */
  retestCount?: number;
  description?: string;
}

export interface ExamOption {
  id: string;
  /** The letter of the option. */
  answerIndex: string;
  answer: string;
}

export interface ExamQuestion {
  id: string;
  type: ExamQuestionType;
  score?: number;
  question: string;
  answerList?: ExamOption[];
}

/** The paper of an attempt that has begun. */
export interface ExamPaper {
  id: string;
  name: string;
  /** The attempt. */
  paperUserRecordId: string;
  maxTime?: number;
  questionList?: ExamQuestion[];
}

/** All that is chosen of one question. */
export interface ExamAnswer {
  paperUserRecordId: string;
  paperId: string;
  paperQuestionId: string;
  paperQuestionAnswerIds: string[];
}

export interface ExamResult {
  score?: number;
  totalScore: number;
  passingScore?: number;
  submitter: string;
  submitTime: string;
  completeStatus?: ExamResultType;
  /** One entry for each question: whether the answer was right. */
  answerResults?: boolean[];
  /** Attempts left. */
  balance?: number;
  /** The exam's event. */
  businessId: string;
}

export interface ExamAttempt {
  paperName: string;
  submitTime: string;
  score?: number;
  totalScore: number;
  completeStatus: ExamResultType;
}

export interface AnalysedOption extends ExamOption {
  type: ExamAnswerType;
}

export interface AnalysedQuestion {
  type: ExamQuestionType;
  question: string;
  answerList?: AnalysedOption[];
  /** Ids of what the user chose; missing where the question was passed over. */
  answers?: string[];
  /** Neither judgement nor right answers are shown. */
  disableHint: boolean;
  recordStatus: ExamQuestionStatus;
  hint?: { answerHint?: string };
}
