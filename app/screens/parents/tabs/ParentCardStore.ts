import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/newestOnly';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { attempt } from '../../../ui/attempt';

/** What a `ParentCard` shows. */
export class ParentCardStore {
  @observable.ref accessor parentDetail: ParentDetail | undefined;
  private readonly begin = newestOnly();

  constructor(protected readonly id: string) {}

  load = () => {
    const isNewest = this.begin();
    return attempt('获取家长详细信息...', async () => {
      const detail = await ParentApi.parentDetail(this.id);
      if (isNewest()) this.setDetail(detail);
    });
  };

  @action private setDetail(detail: ParentDetail) {
    this.parentDetail = detail;
  }
}
