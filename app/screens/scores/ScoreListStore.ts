import type { ListedScore } from '../../services/crm/ScoreRecord';
import { showLoading } from '../../ui/loading';
import { ListStore } from '../../ui/paging';
import { ScoreApi, type ScoreListRequest } from './api';

export interface ScoreFilter {
  adderType?: 1 | 2;
  subjects?: string[];
  scoreSourceIndex?: 0 | 1;
  startTime?: Date;
  endTime?: Date;
}

export class ScoreListStore extends ListStore<ListedScore, ScoreFilter> {
  protected readonly fetch = ScoreApi.getScoreList;
  protected readonly showToast = () => showLoading('数据加载中...');

  /** This list never says that it has ended. */
  get allLoaded() {
    return false;
  }

  /** What no longer fits the search or the filter is gone at once. */
  createIterator() {
    this.dropRows();
    super.createIterator();
  }

  protected request(): ScoreListRequest {
    const { adderType, subjects, scoreSourceIndex, startTime, endTime } = this.params;
    return {
      studentName: this.searchString,
      operator: this.searchString,
      createdType: adderType,
      scoreFrom: scoreSourceIndex,
      subjects,
      startDate: startTime,
      endDate: endTime,
    };
  }
}
