import { BaseScreen } from '../../../../navigation/BaseScreen';
import { Header } from '../../../../navigation/ScreenFrame';
import { FilterButton } from '../../../../ui/filter/FilterButton';
import { AppHeaderButtons, Item } from '../../../../ui/views/AppHeaderButtons';
import { CardTabs } from '../CardTabs';
import { PeriodCardList } from './PeriodCardList';
import { PeriodCardTopTabStore } from './PeriodCardTopTabStore';

/** The period cards of the user's own students. */
export class PeriodCardTopTab extends BaseScreen {
  store = new PeriodCardTopTabStore();

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="排序" iconName="Groupfuzhi" onPress={this.store.toggleMenu} />
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <CardTabs store={store}>
          {store.lists.map((list) => (
            <PeriodCardList key={list.tab.name} tabLabel={list.tab.name} store={list} />
          ))}
        </CardTabs>
      </>
    );
  }
}
