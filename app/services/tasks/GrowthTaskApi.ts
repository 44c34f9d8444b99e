import type { CloudDiskItem } from '../cloud-disk/cloudDisk';
import { apiClient, apiHzClient } from '../http/HttpClient';
import { pagedGet } from '../http/pagedCalls';
import { extra } from '../http/refusal';
import type { RoleHonours, RoleLevel } from './Certificate';
import type { AnalysedQuestion, ExamAnswer, ExamAttempt, ExamPaper, ExamPaperInfo, ExamResult } from './Exam';
import type { GrowUserTask, LatestTask, TaskFilter, WorkEventDetail } from './GrowthTask';

/** The organisation that an exam speaks for from its beginning to its end, whatever is looked at meanwhile. */
export interface ExamPlace {
  VKTT?: string | null;
  VKTO?: string | null;
}

const EVENT = '/grow-user-task-event';
const EXAM = `${EVENT}/paper-event`;

export const GrowthTaskApi = {
  getTaskList: pagedGet<GrowUserTask, TaskFilter>('/grow-user-task/user-list'),

  /** Null for somebody who has never had a task, and when it does not load. */
  getLatestTask: () => extra(apiClient.get<LatestTask | null>('/grow-user-task/latest', { isQuiet: 'refused' }), null),

  getTaskDetails: (id: string) => apiClient.getRecord<GrowUserTask>('/grow-user-task/detail', { params: { id } }),

  workProcessDetails: (id: string) => apiClient.getRecord<WorkEventDetail>(`${EVENT}/work-event/details`, { params: { id } }),

  getRolelevelHonor: (roleId: string) => apiClient.getList<RoleLevel>('/user-work-certificate/role/user-honors', { params: { roleId } }),

  getUserHonor: () => apiClient.getList<RoleHonours>('/user-work-certificate/my-honors'),

  getLibraryFileById: (id: string) => apiHzClient.getList<CloudDiskItem>('/database/data-file', { params: { id } }),

  /** Handouts of lessons are asked for with `ignore`. */
  getCloudDiskFileById: (id: string, ignore?: boolean) =>
    apiHzClient.postList<CloudDiskItem>('/clouddisk/file/details', { ids: [id], ignore }),

  TaskLearned: (id: string) => apiClient.put(`${EVENT}/learning-event/finish`, { id }),

  GetExamDetails: (eventId: string) => apiClient.getRecord<ExamPaperInfo>(`${EXAM}/details`, { params: { eventId } }),

  ExamStart: (id: string, place: ExamPlace = {}) => apiClient.postRecord<ExamPaper>(`${EXAM}/start`, { id }, { headers: { ...place } }),

  /** Quiet, because the exam itself tells what is not saved. */
  ExamAnswerSave: (answer: ExamAnswer, place: ExamPlace = {}) =>
    apiClient.put(`${EXAM}/answer`, answer, { headers: { ...place }, isQuiet: true }),

  ExamAnswerSubmit: (paperUserRecordId: string, place: ExamPlace = {}) =>
    apiClient.postRecord<ExamResult>(`${EXAM}/submit?paperUserRecordId=${encodeURIComponent(paperUserRecordId)}`, undefined, {
      headers: { ...place },
    }),

  GetExamFinishBrief: (eventId: string) => apiClient.getRecord<ExamResult>(`${EXAM}/brief`, { params: { eventId } }),

  GetExamAnalyze: (eventId: string) =>
    apiClient.getRecord<{ questionList?: AnalysedQuestion[] }>(`${EXAM}/record/latest`, { params: { eventId } }),

  GetExamRecord: pagedGet<ExamAttempt, { id: string }>(`${EXAM}/history-records`),
};
