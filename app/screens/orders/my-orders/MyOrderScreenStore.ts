import { navigate } from '../../../navigation/NavigationService';
import { OrderStatus } from '../../../services/orders/OrderRecord';
import { ListTabsStore } from '../../../ui/paging';
import { MyOrderListStore } from './MyOrderListStore';

const { awaitingPayment, awaitingBalance, awaitingDeposit, paid, cancelled, refunded, closed } = OrderStatus;

/** Orders that wait for a refund have no tab of their own: they stand under "全部". */
const tabs: { name: string; statuses?: OrderStatus[] }[] = [
  { name: '全部' },
  { name: '待付款', statuses: [awaitingPayment, awaitingBalance, awaitingDeposit] },
  { name: '已付款', statuses: [paid] },
  { name: '已取消', statuses: [cancelled] },
  { name: '已退费', statuses: [refunded] },
  { name: '已关闭', statuses: [closed] },
];

export class MyOrderScreenStore extends ListTabsStore<MyOrderListStore> {
  constructor() {
    super(tabs.map(({ name, statuses }) => new MyOrderListStore(name, statuses)));
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('MyOrderFilterScreen', {
      ...params,
      callBack: (startDate, endDate, selectedGrades, duties) => setFilter({ startDate, endDate, selectedGrades, duties }),
    });
  };
}
