import { showLoading } from '../../../ui/loading';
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
  protected readonly showToast = () => showLoading('数据加载中...');
  private asked = '';

  /** This list never says that it has ended. */
  get allLoaded() {
    return false;
  }

  /**
   * Removes the rows at once when the search or the filter has changed. When the same rows load again they stay: leaving the search field
   * also loads, and the tap that left it may be meant for a row.
   */
  createIterator() {
    const asked = JSON.stringify(this.request());
    if (asked !== this.asked) this.dropRows();
    this.asked = asked;
    super.createIterator();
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
