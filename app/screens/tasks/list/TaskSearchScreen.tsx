import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { GrowUserTask } from '../../../services/tasks/GrowthTask';
import { ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { TASK_ROW, TaskCard } from '../shared/TaskCard';
import type { TaskFilterParams } from './TaskFilterScreen';
import { TaskSearchStore } from './TaskSearchStore';

const renderTask = (task: GrowUserTask) => (
  <TaskCard growUserTask={task} onItemOnClick={() => navigate('TaskDetailsScreen', { taskDetail: task })} />
);

export class TaskSearchScreen extends BaseScreen<TaskFilterParams> {
  store = new TaskSearchStore(this.params);

  render() {
    return (
      <ListPage
        store={this.store}
        search={{ placeholder: '请输入任务名称', autoFocus: true, inputLengthLimit: 20 }}
        rowHeight={TASK_ROW}
        renderRow={renderTask}
        renderEmpty={() => (
          <EmptyView loading={!this.store.searchString} emptyType={EmptyType.EmptyTypeNoStudent} emptyText="未查询到相关内容" />
        )}
      />
    );
  }
}
