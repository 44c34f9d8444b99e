import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { StuLibList } from './StuLibList';
import { StuLibTabStore } from './StuLibTabStore';

/** The institution's students, for whoever decides which colleague is responsible for them. */
@observer
export class StuLibTopTab extends BaseScreen {
  store = new StuLibTabStore();

  renderButtons = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { unallotted, allotted, setCurTypeIndex } = this.store;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <SwipeTabs
          renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />}
          onChangeTab={setCurTypeIndex}
        >
          <StuLibList tabLabel="未分配" store={unallotted} />
          <StuLibList tabLabel="已分配" store={allotted} />
        </SwipeTabs>
      </>
    );
  }
}
