import { StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { StuOrderList } from './StuOrderList';
import { StuOrderTabStore } from './StuOrderTabStore';

/** All five fit on a small phone. */
const renderTabBar = (pages: TabPages) => <GradientTabBar {...pages} tabStyle={styles.tab} />;

/** The orders of one student. */
export class StuOrderListScreen extends BaseScreen<{ id: string; name: string; isNotSigned?: boolean }> {
  store = new StuOrderTabStore(this.params.id!, this.params.isNotSigned);

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { name = '', isNotSigned } = this.params;
    const { tabs, setCurTypeIndex } = this.store;
    return (
      <>
        <Header title={`${name}的订单`} headerRight={this.renderFilterButton} />
        <SwipeTabs renderTabBar={isNotSigned ? null : renderTabBar} onChangeTab={setCurTypeIndex}>
          {tabs.map((tab) => (
            <StuOrderList key={tab.name} tabLabel={tab.name} store={tab.list} />
          ))}
        </SwipeTabs>
      </>
    );
  }
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 10 } });
