import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import { CardList } from '../cards/CardList';
import { changeCard } from '../cards/cards';
import { type ChangeRecordParams, ChangeRecordStore } from './ChangeRecordStore';

/** What has happened to an item. */
export class ChangeRecordScreen extends BaseScreen<ChangeRecordParams> {
  store = new ChangeRecordStore(this.params);

  openFilter = () =>
    navigate('ChangeRecordFilterScreen', {
      selectedData: this.store.params.operates,
      callBack: (operates) => this.store.setFilter({ operates }),
    });

  render() {
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <CardList store={this.store} toCard={changeCard} />
      </>
    );
  }
}
