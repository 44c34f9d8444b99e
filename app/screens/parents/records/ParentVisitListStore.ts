import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import type { RequestOf } from '../../../ui/paging';
import { type DayRange, ParentOwnListStore } from './ParentOwnListStore';

export interface VisitFilter extends DayRange {
  /** 1 received by the user, 2 by a colleague. */
  receptionType?: number;
  sort?: number;
}

export class ParentVisitListStore extends ParentOwnListStore<ParentVisitRecord, VisitFilter> {
  fetch = ParentApi.getVisitList;

  constructor(id: string) {
    super(id);
    this.setSearch({ sort: 1 });
  }

  request(): RequestOf<typeof ParentApi.getVisitList> {
    const { receptionType, sort } = this.params;
    return { ...super.request(), user: receptionType, sort };
  }
}
