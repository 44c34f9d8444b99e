import { navigate } from '../../../navigation/NavigationService';
import type { GrowUserTask } from '../../../services/tasks/GrowthTask';
import type { ListStore } from '../../../ui/paging';
import type { TaskDetailsParams } from '../detail/TaskDetailStore';
import { TaskCard } from './TaskCard';

/**
 * Returns the function that draws a list's tasks. The list does not load again when the user comes back from a task, so the card takes over
 * the new state from the task's page.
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
