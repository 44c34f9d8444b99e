import { BaseScreen } from '../../../navigation/BaseScreen';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { Drb } from '../api';
import { GoodsListStore } from '../GoodsListStore';
import { InboundListTab, OutboundListTab, StockCheckListTab, StockListTab } from './tabs';

/** What came in, what went out, what is there and what was counted. */
export class WareHouseScreen extends BaseScreen {
  inbound = new GoodsListStore(Drb.getInboundList);
  outbound = new GoodsListStore(Drb.getOutboundList);
  stock = new GoodsListStore(Drb.getDetailList);
  checks = new GoodsListStore(Drb.getCheckList);

  render() {
    return (
      <SwipeTabs isEager>
        <InboundListTab tabLabel="入库" store={this.inbound} />
        <OutboundListTab tabLabel="出库" store={this.outbound} />
        <StockListTab tabLabel="库存详情" store={this.stock} />
        <StockCheckListTab tabLabel="库存盘点" store={this.checks} />
      </SwipeTabs>
    );
  }
}
