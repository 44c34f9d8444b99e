import { apiClient } from '../../../services/http/HttpClient';
import { pagedPost } from '../../../services/http/pagedCalls';

export enum ProfitType {
  MONEY = 1,
  EXPERIENCE = 2,
  INTEGRAL = 3,
  PRESTIGE = 4,
}

/** Whether a reward has been paid out. The tabs of the income stand in this order. */
export enum SendType {
  SEED = 0,
  WAIT = 1,
}

export interface RewardFilter {
  type: ProfitType;
  /** Without any it is all of them. */
  orgIds?: string[];
  startTime: string;
  endTime: string;
}

/** In fen for money, as what is paid out and what still waits. */
export interface RewardTotals {
  num: number;
  readyNum: number;
}

export interface RewardRow {
  id?: string;
  /** What the reward was for. */
  name: string;
  date: string;
  /** In fen for money; what is taken back is negative. */
  num?: number;
}

export interface OrgRecord {
  orgId: string;
  orgName: string;
}

export const MyRewardApi = {
  getTotalCount: (filter: RewardFilter) => apiClient.post<Partial<RewardTotals> | null>('/my-reward/app/count', filter),
  getSendDetails: pagedPost<RewardRow, RewardFilter>('/my-reward/app/send-details'),
  getWaitDetails: pagedPost<RewardRow, RewardFilter>('/my-reward/app/wait-details'),
  getOrgRecords: () => apiClient.getList<OrgRecord>('/user/org-record'),
};
