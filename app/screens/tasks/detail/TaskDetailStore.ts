import { action, observable } from 'mobx';
import { emitAppEvent } from '../../../services/notices/appEvents';
import type { GrowUserTask, TaskStage } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

const inOrder = ({ taskEvents = [], ...stage }: TaskStage) => ({
  ...stage,
  taskEvents: [...taskEvents].sort((one, other) => one.orders - other.orders),
});

async function fetchTask(id: string) {
  const { money = 0, stages = [], ...task } = await GrowthTaskApi.getTaskDetails(id);
  const nothing = { progress: 0, totalCount: 0, experience: 0, integral: 0, prestige: 0 };
  return { ...nothing, ...task, money: Math.floor(money / 100), stages: stages.map(inOrder) };
}

export type LoadedTask = Awaited<ReturnType<typeof fetchTask>>;

export class TaskDetailStore extends RecordStore<LoadedTask> {
  /** Ids of the stages whose events are folded away. */
  readonly folded = observable.set<string>();

  /** Until the task is loaded there is what the list knew of it. */
  constructor(private readonly listed: Partial<GrowUserTask> = {}) {
    super('数据加载中', () => fetchTask(listed.id!));
  }

  get details(): Partial<GrowUserTask> {
    return this.data ?? this.listed;
  }

  @action.bound rotation({ id }: TaskStage) {
    if (!this.folded.delete(id)) this.folded.add(id);
  }

  @action protected override setData(task?: LoadedTask) {
    super.setData(task);
    this.folded.clear();
    if (task) emitAppEvent('TaskLoaded', task);
  }
}
