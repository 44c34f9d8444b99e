import { FilterStore } from '../../../ui/filter/FilterStore';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';

/** What the filter is opened with, and hands back. */
export interface HouseChoice {
  selectedData: { id: string }[];
  callBack: (houses: { id: string }[]) => void;
}

export class RegionalInventoryFilterStore extends FilterStore<{ houseIds: string[] }> {
  readonly houses = new RecordStore('数据加载中...', Drb.getWareHouseList);

  constructor({ selectedData = [], callBack }: Partial<HouseChoice>) {
    const idsOf = (houses: { id: string }[]) => ({ houseIds: houses.map(({ id }) => id) });
    super(idsOf(selectedData), ({ houseIds }) => callBack!(houseIds.map((id) => ({ id }))), idsOf([]));
  }

  /**
   * Hands the warehouses back in the order of the list, without those that no longer exist. If the list did not load, the choice stays as
   * it was.
   */
  confirm() {
    const { houses, values } = this;
    if (houses.data) this.change({ houseIds: houses.data.map(({ id }) => id).filter((id) => values.houseIds.includes(id)) });
    return super.confirm();
  }
}
