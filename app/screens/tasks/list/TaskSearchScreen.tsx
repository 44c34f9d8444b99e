import { BaseScreen } from '../../../navigation/BaseScreen';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { TaskList } from '../shared/TaskList';
import type { TaskFilterParams } from './TaskFilterScreen';
import { TaskSearchStore } from './TaskSearchStore';

export class TaskSearchScreen extends BaseScreen<TaskFilterParams> {
  store = new TaskSearchStore(this.params);

  render() {
    return (
      <TaskList
        store={this.store}
        search={{ placeholder: '请输入任务名称', autoFocus: true, inputLengthLimit: 20 }}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="未查询到相关内容" />}
      />
    );
  }
}
