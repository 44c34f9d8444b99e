import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { TASK_ROW } from '../shared/TaskCard';
import { taskRowOf } from '../shared/taskRow';
import type { TaskFilterParams } from './TaskFilterScreen';
import { TaskSearchStore } from './TaskSearchStore';

export class TaskSearchScreen extends BaseScreen<TaskFilterParams> {
  store = new TaskSearchStore(this.params);
  renderTask = taskRowOf(this.store);

  render() {
    return (
      <ListPage
        store={this.store}
        search={{ placeholder: '请输入任务名称', autoFocus: true, inputLengthLimit: 20 }}
        rowHeight={TASK_ROW}
        renderRow={this.renderTask}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="未查询到相关内容" />}
      />
    );
  }
}
