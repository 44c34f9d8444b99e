import { action, observable } from 'mobx';
import { showLoading } from '../../../ui/loading';
import { ListStore } from '../../../ui/paging';
import { ScoreApi, type ScorableStudent } from './api';

export class ScoreSelectStuStore extends ListStore<ScorableStudent> {
  @observable.ref accessor selected: ScorableStudent | undefined;
  protected readonly showToast = () => showLoading('加载中...');
  /** They all come in one reply. */
  protected readonly pageSize = Number.MAX_SAFE_INTEGER;

  protected readonly fetch = async (params: { name?: string }) => {
    const data = await ScoreApi.getTeacherGroup(params);
    return { total: data.length, data };
  };

  protected request() {
    this.select(undefined);
    return { name: this.searchString };
  }

  @action.bound select(student?: ScorableStudent) {
    this.selected = student;
  }
}
