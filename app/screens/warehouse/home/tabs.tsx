import { navigate } from '../../../navigation/NavigationService';
import type { RouteKey } from '../../../navigation/routeTypes';
import { AddButtonView } from '../../../ui/views/AddButtonView';
import { CardList } from '../cards/CardList';
import { checkCard, inboundCard, outboundCard, stockCard } from '../cards/cards';
import type { GoodsListStore } from '../GoodsListStore';
import { goodsType, type ListedCheck, type ListedSlip, type StockRow } from '../records';

interface TabProps<Row> {
  tabLabel: string;
  store: GoodsListStore<Row>;
}

/** The lists load again whenever the user comes back to them. */
const list = { placeholder: '请输入物品名称', loadsOnFocus: 'quietly' } as const;

/** A detail screen knows its slip or check by this parameter. */
const openIn =
  (route: RouteKey) =>
  ({ id }: { id: string }) =>
    navigate(route, { itemId: id });

const openInbound = openIn('InboundDetailScreen');
const openOutbound = openIn('OutboundDetailScreen');
const openCheck = openIn('InventoryDetailsScreen');
const openItem = ({ itemId }: StockRow) => navigate('GoodsDetailsScreen', { itemId, goodType: goodsType._GooD });

export const InboundListTab = ({ store }: TabProps<ListedSlip>) => (
  <CardList {...list} store={store} toCard={inboundCard} open={openInbound}>
    <AddButtonView buttonValue="+新增入库" onClickHandle={() => navigate('AddInboundScreen')} />
  </CardList>
);

export const OutboundListTab = ({ store }: TabProps<ListedSlip>) => (
  <CardList {...list} store={store} toCard={outboundCard} open={openOutbound}>
    <AddButtonView buttonValue="+新增出库" onClickHandle={() => navigate('AddOutboundScreen')} />
  </CardList>
);

export const StockListTab = ({ store }: TabProps<StockRow>) => <CardList {...list} store={store} toCard={stockCard} open={openItem} />;

export const StockCheckListTab = ({ store }: TabProps<ListedCheck>) => (
  <CardList {...list} store={store} toCard={checkCard} open={openCheck}>
    <AddButtonView buttonValue="+新增盘点" onClickHandle={() => navigate('AddInventoryScreen')} />
  </CardList>
);
