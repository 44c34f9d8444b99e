import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import { Drb } from '../api';
import { CardList } from '../cards/CardList';
import { regionCard } from '../cards/cards';
import { GoodsListStore } from '../GoodsListStore';
import { goodsType, type RegionStockRow } from '../records';

const openItem = ({ itemId, houseId }: RegionStockRow) => navigate('GoodsDetailsScreen', { itemId, houseId, goodType: goodsType._GooDs });

/** The stock of every warehouse. */
export class RegionalInventoryScreen extends BaseScreen {
  store = new GoodsListStore<RegionStockRow, { houseIds?: string[] }>(Drb.getRegionDetailList);

  openFilter = () =>
    navigate('RegionalInventoryFilterScreen', {
      selectedData: (this.store.params.houseIds ?? []).map((id) => ({ id })),
      callBack: (houses) => this.store.setFilter({ houseIds: houses.map(({ id }) => id) }),
    });

  render() {
    return (
      <>
        <FilterHeader title="区域库存详情" store={this.store} openFilter={this.openFilter} />
        <CardList store={this.store} placeholder="请输入物品名称/仓库名称" toCard={regionCard} open={openItem} />
      </>
    );
  }
}
