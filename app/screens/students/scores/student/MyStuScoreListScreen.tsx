import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import { Header } from '../../../../navigation/ScreenFrame';
import { FilterButton } from '../../../../ui/filter/FilterButton';
import { PillTabBar } from '../../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons } from '../../../../ui/views/AppHeaderButtons';
import type { StudentScoreFilterParams } from './MyStuScoreFilterScreen';
import { StuScoreChartStore } from './StuScoreChartStore';
import { StuScoreChartTab } from './StuScoreChartTab';
import { StuScoreListStore } from './StuScoreListStore';
import { StuScoreListTab } from './StuScoreListTab';

const tabs = ['列表', '图表'] as const;

/** All scores of one student. */
@observer
export class MyStuScoreListScreen extends BaseScreen<{ id: string; name: string; sn: string }> {
  list = new StuScoreListStore(this.params.id!);
  chart = new StuScoreChartStore(this.params.id!);
  @observable accessor tab = 0;

  @action.bound setTab(tab: number) {
    this.tab = tab;
  }

  get shown() {
    return this.tab ? this.chart : this.list;
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('MyStuScoreFilterScreen', {
      filterParams: params,
      type: tabs[this.tab],
      callback: setFilter,
    } satisfies StudentScoreFilterParams);
  };

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.shown.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    const { id = '', name = '', sn = '' } = this.params;
    return (
      <>
        <Header title={`${name}的成绩`} headerRight={this.renderFilterButton} />
        <SwipeTabs isEager renderTabBar={(pages) => <PillTabBar {...pages} />} onChangeTab={this.setTab}>
          <StuScoreListTab tabLabel={tabs[0]} store={this.list} student={{ id, name, sn }} />
          <StuScoreChartTab tabLabel={tabs[1]} store={this.chart} />
        </SwipeTabs>
      </>
    );
  }
}
