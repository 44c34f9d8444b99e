import { action } from 'mobx';
import { ParentApi } from '../../services/crm/ParentApi';
import type { ParentVisitRecord, VisitListType } from '../../services/crm/VisitRecord';
import { ParentOwnListStore, type DayRange } from './ParentOwnListStore';

export interface ApntFilter extends DayRange {
  status?: VisitListType;
  sort?: number;
}

export class ParentApntListStore extends ParentOwnListStore<ParentVisitRecord, ApntFilter> {
  pageSize = 20;
  searchesOnBlur = true;
  /** The endpoint counts pages. After a deletion its next page would begin one appointment too late. */
  byOffset = true;

  constructor(parentId: string) {
    super(parentId);
    this.setSearch({ sort: 1 });
  }

  fetch = async (filter: { id: string }, offset: number, size: number) => {
    const { total, data } = await ParentApi.getApntList(filter, Math.floor(offset / size) + 1, size);
    return { total, data: data.slice(offset % size) };
  };

  request() {
    const { status, sort } = this.params;
    return { ...super.request(), status, sort };
  }

  @action.bound dropRow(id: string) {
    this.setPageData(this.pageData.filter((row) => row.id !== id));
    this.total -= 1;
  }
}
