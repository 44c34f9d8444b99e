import { apiClient } from '../../../../services/http/HttpClient';
import type { ScoredStudent, ScoreEntry, ScoreRecord, StudentScore } from '../ScoreRecord';

export interface StudentScoreFilter {
  startDate?: Date;
  endDate?: Date;
  subjects?: string[];
}

export interface StudentScoreRequest extends StudentScoreFilter {
  studentId: string;
  /** A score matches if its test or the person who added it matches. */
  examName?: string;
  operator?: string;
}

export interface ChartRequest extends Pick<StudentScoreFilter, 'startDate' | 'endDate'> {
  studentId: string;
  subject: string;
}

/** One test of a chart. */
export type ChartedScore = Pick<ScoreRecord, 'examName' | 'examDate' | 'score' | 'totalScore'>;

/** The scores of one student. */
export class MyStudentScoreApi {
  static addScore = (score: ScoreEntry & ScoredStudent) => apiClient.post('my/student/score', score);

  static editScore = (score: ScoreEntry & { id: string }) => apiClient.put('my/student/score', score);

  static getScoreList = (params: StudentScoreRequest, page: number, size: number) =>
    apiClient.postPage<StudentScore>('my/student/score/list', { ...params, page, size });

  static getScoreChart = (params: ChartRequest) => apiClient.postList<ChartedScore>('my/student/score/chart', params);

  static getScoreDetail = (id: string) => apiClient.getRecord<ScoreRecord>('my/student/score', { params: { id } });

  static deleteScore = (id: string) => apiClient.delete('my/student/score', { params: { id } });
}
