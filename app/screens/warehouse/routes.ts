import type { AreaRoutes } from '../../navigation/routeTypes';

declare module '../../services/RouteNames' {
  interface Screens {
    RegionalInventoryFilterScreen: import('./regional/RegionalInventoryFilterScreen').RegionalInventoryFilterScreen;
    GoodsDetailsScreen: import('./goods/GoodsDetailsScreen').GoodsDetailsScreen;
    ChangeRecordScreen: import('./goods/ChangeRecordScreen').ChangeRecordScreen;
    ChangeRecordFilterScreen: import('./goods/ChangeRecordFilterScreen').ChangeRecordFilterScreen;
    SelectGoodsScreen: import('./picker/SelectGoodsScreen').SelectGoodsScreen;
    InboundDetailScreen: import('./details/InboundDetailScreen').InboundDetailScreen;
    OutboundDetailScreen: import('./details/OutboundDetailScreen').OutboundDetailScreen;
    InventoryDetailsScreen: import('./details/InventoryDetailsScreen').InventoryDetailsScreen;
  }
}

export const routes: AreaRoutes[] = [
  {
    MainStack: {
      WareHouseScreen: { load: () => require('./home/WareHouseScreen').WareHouseScreen, header: { title: '仓库' } },
      RegionalInventoryScreen: { load: () => require('./regional/RegionalInventoryScreen').RegionalInventoryScreen },
      RegionalInventoryFilterScreen: {
        load: () => require('./regional/RegionalInventoryFilterScreen').RegionalInventoryFilterScreen,
        header: { title: '筛选' },
      },
      GoodsDetailsScreen: { load: () => require('./goods/GoodsDetailsScreen').GoodsDetailsScreen, header: { title: '物品详情' } },
      ChangeRecordScreen: { load: () => require('./goods/ChangeRecordScreen').ChangeRecordScreen, header: { title: '变动记录' } },
      ChangeRecordFilterScreen: {
        load: () => require('./goods/ChangeRecordFilterScreen').ChangeRecordFilterScreen,
        header: { title: '筛选' },
      },
      SelectGoodsScreen: { load: () => require('./picker/SelectGoodsScreen').SelectGoodsScreen, header: { title: '选择物品' } },
      AddInboundScreen: { load: () => require('./entry/AddInboundScreen').AddInboundScreen, header: { title: '新增入库' } },
      AddOutboundScreen: { load: () => require('./entry/AddOutboundScreen').AddOutboundScreen, header: { title: '新增出库' } },
      AddInventoryScreen: { load: () => require('./entry/AddInventoryScreen').AddInventoryScreen, header: { title: '新增盘点' } },
      InboundDetailScreen: { load: () => require('./details/InboundDetailScreen').InboundDetailScreen, header: { title: '入库详情' } },
      OutboundDetailScreen: { load: () => require('./details/OutboundDetailScreen').OutboundDetailScreen, header: { title: '出库详情' } },
      InventoryDetailsScreen: {
        load: () => require('./details/InventoryDetailsScreen').InventoryDetailsScreen,
        header: { title: '盘点详情' },
      },
    },
  },
];
