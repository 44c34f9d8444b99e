import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type TaskFilter, TaskStatus, TaskType } from '../../../services/tasks/GrowthTask';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';

export type TaskChoice = Pick<TaskFilter, 'growType' | 'growStatus' | 'sort'>;

/** What the list of tasks opens its search and its filter with. */
export interface TaskFilterParams extends TaskFilter {
  callBack?: (choice: TaskChoice) => void;
}

const types = [
  { name: '成长任务', id: TaskType.GROWTYPE },
  { name: '其他任务', id: TaskType.OTHER },
];
const statuses = [
  { name: '进行中', id: TaskStatus.PADDING },
  { name: '已完成', id: TaskStatus.COMPLETED },
  { name: '已过期', id: TaskStatus.EXPIRED },
];
const orders = [
  { name: '按任务操作时间倒序', id: 1 },
  { name: '按任务发布时间倒序', id: 2 },
  { name: '按任务完成度顺序', id: 3 },
];

const copyOf = <Option extends object>(options: Option[]) => options.map((option) => ({ ...option }));

@observer
export class TaskFilterScreen extends BaseScreen<TaskFilterParams> {
  readonly options = { types: copyOf(types), statuses: copyOf(statuses), orders: copyOf(orders) };
  readonly store: FilterStore<TaskChoice>;

  constructor(props: TaskFilterScreen['props']) {
    super(props);
    const { growType, growStatus, sort, callBack } = this.params;
    this.store = new FilterStore<TaskChoice>({ growType, growStatus, sort }, (choice) => callBack?.(choice), { sort: 1 });
  }

  render() {
    const { store, options } = this;
    return (
      <FilterPage store={store}>
        <TagsView tagTitle="任务类型" tagData={options.types} {...store.one('growType')} />
        <TagsView tagTitle="任务状态" tagData={options.statuses} {...store.one('growStatus')} />
        <TagsView tagTitle="排序规则" tagType="two" tagData={options.orders} {...store.one('sort')} last />
      </FilterPage>
    );
  }
}
