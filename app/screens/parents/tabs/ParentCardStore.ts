import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** What a `ParentCard` shows. */
export class ParentCardStore extends RecordStore<ParentDetail> {
  constructor(protected readonly id: string) {
    super('获取家长详细信息...', () => ParentApi.parentDetail(id));
  }

  get parentDetail() {
    return this.data;
  }
}
