import { navigate } from '../../../navigation/NavigationService';
import type { GrowUserTask } from '../../../services/tasks/GrowthTask';
import { ListPage, type ListPageProps } from '../../../ui/paging';
import { OnEvent } from '../../../ui/views/OnEvent';
import { TASK_ROW, TaskCard } from './TaskCard';

const renderTask = (task: GrowUserTask) => (
  <TaskCard growUserTask={task} onItemOnClick={() => navigate('TaskDetailsScreen', { taskDetail: task })} />
);

/** Tasks page by page. They do not load again when the user comes back from one of them: the cards take over what its page has loaded. */
export const TaskList = (props: Omit<ListPageProps<GrowUserTask>, 'rowHeight' | 'renderRow'>) => {
  const { store } = props;
  return (
    <>
      <OnEvent
        name="TaskLoaded"
        run={(loaded) => store.setPageData(store.pageData.map((task) => (task.id === loaded.id ? { ...task, ...loaded } : task)))}
      />
      <ListPage {...props} rowHeight={TASK_ROW} renderRow={renderTask} />
    </>
  );
};
