import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { OrderStatus, orderTypes } from '../../../services/orders/OrderRecord';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import type { OrderFilter } from './ParentOrderListStore';

interface OrderFilterParams extends OrderFilter {
  /** The parent has not signed, so there are no paid orders. */
  isUnsigned?: boolean;
  callback: (filter: OrderFilter) => void;
}

const typesFor = (isUnsigned = false) =>
  orderTypes.filter(({ statuses }) => !(isUnsigned && statuses[0] === OrderStatus.paid)).map((type, id) => ({ ...type, id }));

@observer
export class ParentOrderFilterScreen extends BaseScreen<OrderFilterParams> {
  types = typesFor(this.params.isUnsigned);
  store = new FilterStore<OrderFilter>(
    { startTime: this.params.startTime, endTime: this.params.endTime, status: this.params.status },
    this.params.callback,
  );

  render() {
    const { types, store } = this;
    const [first] = store.values.status ?? [];
    return (
      <FilterPage store={store}>
        <TagsView
          tagTitle="订单类型"
          tagData={types}
          initialValue={types.find(({ statuses }) => statuses[0] === first)?.id}
          onChangeValue={([chosen]) => store.change({ status: chosen?.statuses })}
        />
        <TimeView timeText="付款起止时间" {...store.days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
