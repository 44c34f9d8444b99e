import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { CardList } from '../cards/CardList';
import { changeCard } from '../cards/cards';
import type { OperateChoice } from './ChangeRecordFilterScreen';
import { type ChangeRecordParams, ChangeRecordStore } from './ChangeRecordStore';

/** What has happened to an item. */
export class ChangeRecordScreen extends BaseScreen<ChangeRecordParams> {
  store = new ChangeRecordStore(this.params);

  openFilter = () =>
    navigate('ChangeRecordFilterScreen', {
      selectedData: this.store.params.operates,
      callBack: (operates) => this.store.setFilter({ operates }),
    } satisfies OperateChoice);

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <CardList store={this.store} toCard={changeCard} />
      </>
    );
  }
}
