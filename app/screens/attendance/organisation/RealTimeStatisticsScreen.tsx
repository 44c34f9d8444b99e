import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { OnNewDay } from '../../../ui/views/OnNewDay';
import { DayStatisticsView } from './DayStatisticsView';
import { DepartmentPicker } from './DepartmentPicker';
import { DepartmentStore } from './DepartmentStore';
import { RangeStatisticsView } from './RangeStatisticsView';

const WHOLE_CAMPUS = 'AttendanceOrg';

interface RealTimeStatisticsParams {
  /** The function on the workbench that the user came from. */
  idType: string;
}

/** The attendance of those whom the user manages: one day, or a week or month. */
@observer
export class RealTimeStatisticsScreen extends BaseScreen<RealTimeStatisticsParams, { hideSearch: boolean }> {
  state = { hideSearch: false };
  store = new DepartmentStore(this.params.idType === WHOLE_CAMPUS);

  private goToSearch = () => navigate('SearchPersonOrClassesScreen', this.store.searched);

  private renderTitle = () => <DepartmentPicker store={this.store} />;

  private renderSearch = () => (
    <AppHeaderButtons>
      <Item title="搜索" iconName="search" onPress={this.goToSearch} />
    </AppHeaderButtons>
  );

  private renderTabs = () => (
    <SwipeTabs
      isEager
      renderTabBar={(pages) => <PillTabBar {...pages} leftIcon="shishitongji" rightIcon="zhouyuetongji" />}
      onChangeTab={(page) => this.setState({ hideSearch: page === 1 })}
    >
      <DayStatisticsView tabLabel="当日统计" store={this.store} />
      <RangeStatisticsView tabLabel="周/月统计" store={this.store} />
    </SwipeTabs>
  );

  render() {
    const { departments, load } = this.store;
    return (
      <>
        <OnNewDay run={this.store.followDay} />
        <Header headerTitle={this.renderTitle} headerRight={this.state.hideSearch ? undefined : this.renderSearch} />
        <Loaded data={departments} load={load}>
          {({ length }) =>
            length ? this.renderTabs() : <EmptyView emptyType={EmptyType.EmptyTypeNoOrganisation} emptyText="没有可选择的部门" />
          }
        </Loaded>
      </>
    );
  }
}
