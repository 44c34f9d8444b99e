import { apiClient } from '../../../services/http/HttpClient';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import type { ListedScore, ScoredStudent, ScoreEntry, ScoreRecord } from './ScoreRecord';

export interface ScoreListRequest {
  /** A score matches if its student or the person who added it matches. */
  studentName?: string;
  operator?: string;
  /** 1 added by the caller, 2 by others. */
  createdType?: 1 | 2;
  scoreFrom?: 0 | 1;
  subjects?: string[];
  startDate?: Date;
  endDate?: Date;
}

/** The scores that teachers enter for the students of their class groups. */
export class ScoreApi {
  static getScoreList = (params: ScoreListRequest, page: number, size: number) =>
    apiClient.postPage<ListedScore>('/score/list', { ...params, page, size });

  static addScore = (score: ScoreEntry & ScoredStudent) => apiClient.post('/score', score);

  static eidtScore = (score: ScoreEntry & { id: string }) => apiClient.put('/score', score);

  static delScore = (id: string) => apiClient.delete('/score', { params: { id } });

  static getScoreDetail = (id: string) => apiClient.getRecord<ScoreRecord>('/score', { params: { id } });

  /** All at once, without pages. */
  static getTeacherGroup = (params: { name?: string }) => apiClient.getList<StudentRecord>('teacher/group/students', { params });
}
