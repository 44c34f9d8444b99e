import { action } from 'mobx';
import type { GrowUserTask, TaskFilter } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ListStore, type PagedList } from '../../../ui/paging';

/** Finds tasks by name, among those that the list shows. */
export class TaskSearchStore extends ListStore<GrowUserTask> {
  protected readonly toast = '加载中...';

  constructor(private readonly filter: TaskFilter) {
    super();
  }

  /** Without a name there is nothing to find. */
  protected readonly fetch = async (filter: TaskFilter, page: number, size: number) =>
    filter.taskName && filter.roleId ? GrowthTaskApi.getTaskList(filter, page, size) : { total: 0, data: [] };

  protected request(): TaskFilter {
    const { roleId, growType, growStatus } = this.filter;
    return { roleId, taskName: this.searchString, growType, growStatus, sort: 1 };
  }

  /** Pulling the results down ends the search. */
  @action.bound async onRefresh(list?: PagedList) {
    if (list) this.onCancel();
    await super.onRefresh(list);
  }
}
