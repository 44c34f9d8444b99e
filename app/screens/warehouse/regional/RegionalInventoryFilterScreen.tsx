import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagsView } from '../../../ui/filter/TagsView';
import { Loaded } from '../../../ui/views/Loaded';
import { type HouseChoice, RegionalInventoryFilterStore } from './RegionalInventoryFilterStore';

@observer
export class RegionalInventoryFilterScreen extends BaseScreen<HouseChoice> {
  store = new RegionalInventoryFilterStore(this.params);

  render() {
    const { store } = this;
    return (
      <FilterPage store={store}>
        <Loaded data={store.houses.data} load={store.houses.load}>
          {(houses) => <TagsView tagTitle="仓库筛选" tagData={houses} {...store.many('houseIds')} last />}
        </Loaded>
      </FilterPage>
    );
  }
}
