import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { EventUnit, type WorkEventDetail } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { fenToYuan } from '../../../services/utils/money';
import { LazyRequest } from '../../../ui/loading/attempt';

/** In percent with two decimals, at most 100. It is rounded as a number of hundredths, because the fraction itself is not exact. */
export function rateOf({ completeCount = 0, targetCount = 0 }: Partial<WorkEventDetail>) {
  if (targetCount <= 0) return 100;
  return Math.min(100, Math.max(0, Math.round((completeCount * 10000) / targetCount) / 100));
}

export class WorkEventDetailsStore {
  @observable.ref accessor workEventObj: WorkEventDetail | undefined;

  constructor(private readonly id?: string) {}

  @computed get progress() {
    return this.workEventObj ? rateOf(this.workEventObj) : 0;
  }

  get isCompleted() {
    return this.progress === 100;
  }

  initData = async () => {
    const screen = screenInFront();
    if (!this.id) {
      notice.text('事件Id不能为空');
      screen.goBack();
      return;
    }
    const { id } = this;
    await LazyRequest(async () => this.setEvent(await GrowthTaskApi.workProcessDetails(id)), '加载中...');
    if (!this.workEventObj) screen.goBack();
  };

  getValue = (count = 0) => (this.workEventObj?.type === EventUnit.MONEY ? fenToYuan(count) : count);

  @action private setEvent(event: WorkEventDetail) {
    this.workEventObj = event;
  }
}
