import { action, computed, observable } from 'mobx';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest } from '../../../ui/loading/attempt';
import { type Box, panels, PersonnelDetectionItemCheckStatus } from './panels';

export enum PersonnelDetectionAllCheckStatus {
  success = 1,
  failure = 2,
}

export interface CheckedPanel {
  title: string;
  type: PersonnelDetectionItemCheckStatus;
  boxes: { subTitle: string; content: string }[];
}

const { done, auto, todo } = PersonnelDetectionItemCheckStatus;

/** What somebody who leaves still has to hand over. */
export class DepartureDetectionStore {
  /** True until the first check has ended. */
  @observable accessor loading = true;
  @observable accessor error = false;
  @observable accessor type = PersonnelDetectionAllCheckStatus.failure;
  @observable.ref accessor detectionData: CheckedPanel[] = [];
  /** The open panels. */
  @observable.ref accessor activeSections: number[] = [];
  private readonly begin = newestOnly();

  constructor(private readonly userId: string) {}

  @computed get isClear() {
    return this.type === PersonnelDetectionAllCheckStatus.success;
  }

  fetchData = async () => {
    const isNewest = this.begin();
    this.setError(false);
    const isDone = await LazyRequest(async () => {
      const pending = new Set<Box>();
      const ask = async (box: Box) => {
        if (await box.check?.(this.userId)) pending.add(box);
      };
      await Promise.all(panels.flatMap(({ boxes }) => boxes).map(ask));
      if (isNewest()) this.show(pending);
    }, '正在离职检测中...');
    if (!isDone && isNewest()) this.setError(true);
  };

  @action.bound toggle(index: number) {
    const { activeSections } = this;
    this.activeSections = activeSections.includes(index) ? activeSections.filter((open) => open !== index) : [...activeSections, index];
  }

  @action private setError(error: boolean) {
    this.error = error;
  }

  @action private show(pending: Set<Box>) {
    this.detectionData = panels.map(({ title, boxes }) => ({
      title,
      type: boxes.every(({ check }) => !check) ? auto : boxes.some((box) => pending.has(box)) ? todo : done,
      boxes: boxes.map((box) => ({ subTitle: box.subTitle, content: box.generateContent(!pending.has(box)) })),
    }));
    this.type = pending.size ? PersonnelDetectionAllCheckStatus.failure : PersonnelDetectionAllCheckStatus.success;
    this.loading = false;
  }
}
