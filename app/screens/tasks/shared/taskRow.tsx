import { navigate } from '../../../navigation/NavigationService';
import type { GrowUserTask } from '../../../services/tasks/GrowthTask';
import type { ListStore } from '../../../ui/paging';
import type { TaskDetailsParams } from '../detail/TaskDetailStore';
import { TaskCard } from './TaskCard';

/**
 * Draws the tasks of a list. It does not load anew when somebody comes back from one of them, so the task's card takes over what the task
 * itself has shown.
 */
export function taskRowOf(list: ListStore<GrowUserTask>) {
  const onLoad: TaskDetailsParams['onLoad'] = (loaded) =>
    list.setPageData(list.pageData.map((task) => (task.id === loaded.id ? { ...task, ...loaded } : task)));
  return (task: GrowUserTask) => (
    <TaskCard
      growUserTask={task}
      onItemOnClick={() => navigate('TaskDetailsScreen', { taskDetail: task, onLoad } satisfies TaskDetailsParams)}
    />
  );
}
