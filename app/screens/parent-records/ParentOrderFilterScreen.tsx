import { observer } from 'mobx-react';
import { BaseScreen } from '../../navigation/BaseScreen';
import { OrderStatus } from '../../services/crm/OrderRecord';
import { FilterPage } from '../../ui/filter/FilterPage';
import { FilterStore } from '../../ui/filter/FilterStore';
import { TagsView } from '../../ui/filter/TagsView';
import { TimeView } from '../../ui/filter/TimeView';
import type { OrderFilter } from './ParentOrderListStore';

export interface OrderFilterParams extends OrderFilter {
  /** Whoever has not signed has paid for nothing. */
  isUnsigned?: boolean;
  callback: (filter: OrderFilter) => void;
}

const { awaitingPayment, awaitingBalance, awaitingDeposit, paid, cancelled, closed } = OrderStatus;

const orderTypes = (isUnsigned = false) =>
  [
    { name: '待付款', statuses: [awaitingPayment, awaitingBalance, awaitingDeposit] },
    { name: '已付款', statuses: [paid] },
    { name: '已取消', statuses: [cancelled] },
    { name: '已关闭', statuses: [closed] },
  ]
    .filter(({ statuses }) => !(isUnsigned && statuses[0] === paid))
    .map((type, id) => ({ ...type, id }));

@observer
export class ParentOrderFilterScreen extends BaseScreen<OrderFilterParams> {
  types = orderTypes(this.params.isUnsigned);
  store = new FilterStore<OrderFilter>(
    { startTime: this.params.startTime, endTime: this.params.endTime, status: this.params.status },
    this.params.callback!,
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
