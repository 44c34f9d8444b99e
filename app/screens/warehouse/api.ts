import { apiHzClient } from '../../services/http/HttpClient';
import { pagedGet } from '../../services/http/pagedCalls';
import type { PathTo } from '../../services/http/PathTo';
import type {
  ChangeRecord,
  CheckEntry,
  GoodsCatalogue,
  GoodsItem,
  GoodsSort,
  InboundSlip,
  ItemStock,
  ListedCheck,
  ListedSlip,
  OutboundSlip,
  PriceBatch,
  RecordListOperateType,
  RegionStockRow,
  SlipEntry,
  StockCheck,
  StockRow,
  WarehouseInfo,
} from './records';

const get = <Reply>(path: PathTo<Reply>, params?: object) => apiHzClient.getRecord<Reply>(path, { params });

export interface NameFilter {
  /** Part of an item's name. */
  name?: string;
}

export interface RegionFilter extends NameFilter {
  houseIds?: string[];
}

export interface RecordFilter {
  itemId: string;
  operates?: RecordListOperateType[];
}

/** The stock of the institution's warehouses. Slips and checks belong to the warehouse of the current organisation. */
export class Drb {
  static getInboundList = pagedGet<ListedSlip, NameFilter>('/ierp/management/stock/list', apiHzClient);
  static getOutboundList = pagedGet<ListedSlip, NameFilter>('/ierp/management/outbound/list', apiHzClient);
  static getDetailList = pagedGet<StockRow, NameFilter>('/ierp/stock/list', apiHzClient);
  static getCheckList = pagedGet<ListedCheck, NameFilter>('/ierp/stock/check/list', apiHzClient);
  static getRegionDetailList = pagedGet<RegionStockRow, RegionFilter>('/ierp/stock/region/list', apiHzClient);
  static getRecordList = pagedGet<ChangeRecord, RecordFilter>('/ierp/stock/record/list', apiHzClient);
  static getRecordRegionList = pagedGet<ChangeRecord, RecordFilter & { houseId: string }>('/ierp/stock/record/regionList', apiHzClient);

  static getGoodsDetails = ({ itemId }: { itemId: string }) => get<ItemStock>('/ierp/stock/detail', { itemId });

  static getRegionDetail = ({ itemId, houseIds }: { itemId: string; houseIds: string[] }) =>
    get<ItemStock>('/ierp/stock/regionDetail', { itemId, houseIds });

  static getWareHouseList = () => apiHzClient.getList<WarehouseInfo>('/ierp/stock/warehouses');

  static goodsList = (name: string, orgId?: string) =>
    apiHzClient.getList<GoodsSort | GoodsItem>('/ierp/config/sortAndItem/list', { params: { name, orgId } }) as Promise<GoodsCatalogue>;

  /** In the warehouse of the current organisation, used-up batches too. */
  static async outboundGoodsPrice(itemId: string) {
    const batches = await apiHzClient.getList<Partial<PriceBatch>>('/ierp/management/outbound/unitPrice', { params: { itemId } });
    return batches.map((batch): PriceBatch => ({ price: 0, count: 0, ...batch }));
  }

  static getPrice = ({ itemId }: { itemId: string }) => Drb.outboundGoodsPrice(itemId);

  static addInbound = (slip: SlipEntry) => apiHzClient.post('/ierp/management/stock/add', slip);

  static addOutbound = (slip: SlipEntry) => apiHzClient.post('/ierp/management/outbound/add', slip);

  static addInventory = (check: CheckEntry) => apiHzClient.post('/ierp/stock/check/add', check);

  static inboundDetail = (id: string) => get<InboundSlip>('/ierp/management/stock/entryView', { id });

  static outboundDetail = (id: string) => get<OutboundSlip>('/ierp/management/stock/outView', { id });

  static getInventoryDetail = ({ id }: { id: string }) => get<StockCheck>('/ierp/stock/check/view', { id });
}
