import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { orderTypes } from '../../../services/orders/OrderRecord';
import type { SubmitDaysParams } from './MyStuOrderFilterScreen';
import { StuOrderListStore } from './StuOrderListStore';

/** The tabs of a student's orders, each with its own search and days. */
export class StuOrderTabStore {
  readonly tabs: { name: string; list: StuOrderListStore }[];
  @observable accessor curTypeIndex = 0;

  /** Whoever has not signed has only orders that wait to be paid. */
  constructor(id: string, isNotSigned = false) {
    const types = isNotSigned ? orderTypes.slice(0, 1) : [{ name: '全部', statuses: undefined }, ...orderTypes];
    this.tabs = types.map(({ name, statuses }) => ({ name, list: new StuOrderListStore(id, statuses) }));
  }

  @computed get shown() {
    return this.tabs[this.curTypeIndex].list;
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('MyStuOrderFilterScreen', {
      ...params,
      callBack: (startDate, endDate) => setFilter({ startDate, endDate }),
    } satisfies SubmitDaysParams);
  };
}
