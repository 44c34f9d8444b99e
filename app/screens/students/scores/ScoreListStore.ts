import { ListStore } from '../../../ui/paging';
import { ScoreApi, type ScoreListRequest } from './api';
import type { ListedScore } from './ScoreRecord';

export interface ScoreFilter {
  adderType?: 1 | 2;
  subjects?: string[];
  scoreSourceIndex?: 0 | 1;
  startTime?: Date;
  endTime?: Date;
}

export class ScoreListStore extends ListStore<ListedScore, ScoreFilter> {
  protected readonly fetch = ScoreApi.getScoreList;
  protected readonly toast = '数据加载中...';
  protected readonly emptiesAtOnce = true;

  /** This list never says that it has ended. */
  get allLoaded() {
    return false;
  }

  protected request(): ScoreListRequest {
    const { adderType, subjects, scoreSourceIndex, startTime, endTime } = this.params;
    return {
      studentName: this.searchString || undefined,
      operator: this.searchString || undefined,
      createdType: adderType,
      scoreFrom: scoreSourceIndex,
      subjects,
      startDate: startTime,
      endDate: endTime,
    };
  }
}
