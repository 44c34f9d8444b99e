import { ListStore } from '../../../ui/paging';
import { Drb, type RecordFilter } from '../api';
import type { ChangeRecord, RecordListOperateType } from '../records';

export interface ChangeRecordParams {
  itemId: string;
  /** The one warehouse that is meant; without it all are. */
  houseIds?: string;
}

/** All slips and checks of an item. */
export class ChangeRecordStore extends ListStore<ChangeRecord, { operates?: RecordListOperateType[] }> {
  constructor(private readonly scope: ChangeRecordParams) {
    super();
  }

  /** A slip and a check can have the same number. */
  protected readonly idOf = ({ operate, id }: ChangeRecord) => `${operate} ${id}`;

  protected readonly fetch = (filter: RecordFilter, page: number, size: number) => {
    const { houseIds: houseId } = this.scope;
    return houseId ? Drb.getRecordRegionList({ ...filter, houseId }, page, size) : Drb.getRecordList(filter, page, size);
  };

  protected request(): RecordFilter {
    return { ...this.params, itemId: this.scope.itemId };
  }
}
