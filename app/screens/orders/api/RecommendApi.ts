import { apiHzClient } from '../../../services/http/HttpClient';

export interface RecommendFilter {
  /** The submitter's name. */
  recommendSub?: string;
  studentName?: string;
  parentName?: string;
  parentContact?: string;
}

export interface RecommendForm {
  recommendId: string;
  /** Its number, and the id of its form record. */
  recommendNo: string;
  referrer?: { name: string }[];
  submitter?: { name: string }[];
}

export class RecommendApi {
  static getRecommendList = (filter: RecommendFilter, pageNum: number, pageSize: number) =>
    apiHzClient.postPage<RecommendForm>('/suite/recommend/list', { ...filter, pageNum, pageSize });
}
