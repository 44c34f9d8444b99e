import { navigate } from '../../../navigation/NavigationService';
import { orderTypes } from '../../../services/orders/OrderRecord';
import { ListTabsStore } from '../../../ui/paging';
import { StuOrderListStore } from './StuOrderListStore';

/** The orders of one student by their states. A student who has not signed has only orders that wait to be paid. */
export class StuOrderTabStore extends ListTabsStore<StuOrderListStore> {
  constructor(id: string, isNotSigned = false) {
    const types = isNotSigned ? orderTypes.slice(0, 1) : [{ name: '全部', statuses: undefined }, ...orderTypes];
    super(types.map(({ name, statuses }) => new StuOrderListStore(id, name, statuses)));
  }

  openFilter = () => {
    const { params: filter, setFilter: callBack } = this.shown;
    navigate('MyStuOrderFilterScreen', { filter, callBack });
  };
}
