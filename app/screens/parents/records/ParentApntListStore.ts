import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentVisitRecord, VisitListType } from '../../../services/visits/VisitRecord';
import { type RequestOf, skipRows } from '../../../ui/paging';
import { type DayRange, ParentOwnListStore } from './ParentOwnListStore';

export interface ApntFilter extends DayRange {
  status?: VisitListType;
  sort?: number;
}

export class ParentApntListStore extends ParentOwnListStore<ParentVisitRecord, ApntFilter> {
  pageSize = 20;
  searchesOnBlur = true;
  byOffset = true;
  fetch = skipRows(ParentApi.getApntList);

  constructor(parentId: string) {
    super(parentId);
    this.setSearch({ sort: 1 });
  }

  request(): RequestOf<typeof ParentApi.getApntList> {
    const { status, sort } = this.params;
    return { ...super.request(), status, sort };
  }

  dropRow = (id: string) => this.removeRows((row) => row.id === id);
}
