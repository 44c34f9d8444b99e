import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagsView } from '../../../ui/filter/TagsView';
import { ReloadView } from '../../../ui/views/ReloadView';
import { type HouseChoice, RegionalInventoryFilterStore } from './RegionalInventoryFilterStore';

@observer
export class RegionalInventoryFilterScreen extends BaseScreen<HouseChoice> {
  store = new RegionalInventoryFilterStore(this.params);

  componentDidMount() {
    void this.store.load();
  }

  render() {
    const { store } = this;
    return (
      <FilterPage store={store}>
        {store.hasFailed ? (
          <ReloadView text="仓库没有加载出来" onReload={store.load} />
        ) : (
          <TagsView tagTitle="仓库筛选" tagData={store.houses} {...store.many('houseIds')} last />
        )}
      </FilterPage>
    );
  }
}
