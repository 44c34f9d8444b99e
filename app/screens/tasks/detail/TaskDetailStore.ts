import { action, observable } from 'mobx';
import type { GrowUserTask, TaskStage } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { LazyRequest } from '../../../ui/loading/attempt';

const inOrder = (stage: TaskStage) => ({
  ...stage,
  taskEvents: [...(stage.taskEvents ?? [])].sort((one, other) => one.orders - other.orders),
});

export interface TaskDetailsParams {
  taskDetail: Partial<GrowUserTask>;
  /** Called with the task as it is now. */
  onLoad?: (task: Partial<GrowUserTask>) => void;
}

/** One task. Until it is loaded there is what the list knew of it. */
export class TaskDetailStore {
  @observable.ref accessor details: Partial<GrowUserTask>;
  /** The stages; missing until they are loaded. */
  @observable.ref accessor data: ReturnType<typeof inOrder>[] | undefined;
  /** Ids of the stages whose events are folded away. */
  readonly folded = observable.set<string>();
  private readonly onLoad;

  constructor({ taskDetail = {}, onLoad }: TaskDetailsParams) {
    this.details = taskDetail;
    this.onLoad = onLoad;
  }

  getDetails = () => LazyRequest(async () => this.setDetails(await GrowthTaskApi.getTaskDetails(this.details.id!)));

  @action.bound rotation({ id }: TaskStage) {
    if (!this.folded.delete(id)) this.folded.add(id);
  }

  @action private setDetails({ stages = [], money = 0, ...details }: GrowUserTask) {
    this.details = { ...details, money: Math.floor(money / 100) };
    this.data = stages.map(inOrder);
    this.folded.clear();
    this.onLoad?.(this.details);
  }
}
