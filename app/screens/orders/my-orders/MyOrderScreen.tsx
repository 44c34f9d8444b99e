import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { MyOrderList } from './MyOrderList';
import { MyOrderScreenStore } from './MyOrderScreenStore';

/** All six fit on a small phone. */
const renderTabBar = (pages: TabPages) => <GradientTabBar {...pages} tabStyle={{ paddingHorizontal: 6 }} />;

/** The orders of one's own students. */
export class MyOrderScreen extends BaseScreen {
  store = new MyOrderScreenStore();

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { tabs, setCurTypeIndex } = this.store;
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <SwipeTabs renderTabBar={renderTabBar} onChangeTab={setCurTypeIndex}>
          {tabs.map(({ name, list }) => (
            <MyOrderList key={name} tabLabel={name} store={list} />
          ))}
        </SwipeTabs>
      </>
    );
  }
}
