import { action, observable } from 'mobx';
import { attempt } from '../../../ui/attempt';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { Drb } from '../api';
import type { WarehouseInfo } from '../records';

/** What the filter is opened with, and hands back. */
export interface HouseChoice {
  selectedData: { id: string }[];
  callBack: (houses: { id: string }[]) => void;
}

const noHouses: WarehouseInfo[] = [];

export class RegionalInventoryFilterStore extends FilterStore<{ houseIds: string[] }> {
  @observable.ref accessor houses = noHouses;
  @observable accessor hasFailed = false;

  constructor({ selectedData = [], callBack }: Partial<HouseChoice>) {
    const idsOf = (houses: { id: string }[]) => ({ houseIds: houses.map(({ id }) => id) });
    super(idsOf(selectedData), ({ houseIds }) => callBack!(houseIds.map((id) => ({ id }))), idsOf([]));
  }

  load = async () => {
    this.setFailed(false);
    const isLoaded = await attempt('数据加载中...', async () => this.setHouses(await Drb.getWareHouseList()));
    this.setFailed(!isLoaded);
  };

  /** Hands the warehouses back in their order, and without those that are gone; that is known only with the list. */
  confirm() {
    const { houses, values } = this;
    if (houses !== noHouses) this.change({ houseIds: houses.map(({ id }) => id).filter((id) => values.houseIds.includes(id)) });
    return super.confirm();
  }

  @action private setHouses(houses: WarehouseInfo[]) {
    this.houses = houses;
  }

  @action private setFailed(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }
}
