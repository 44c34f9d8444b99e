import { useCallback, useState } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AddButtonView } from '../../../ui/views/AddButtonView';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { APPOINTMENTS, NO_SHOWS, VISITS } from '../lists/VisitFilters';
import { VisitList } from '../lists/VisitList';
import { VisitManageFilterStore } from './VisitManageFilterStore';
import { VisitManageListStore } from './VisitManageListStore';
import { VisitManageRow } from './VisitManageRow';

const ROW_HEIGHTS = [310, 339, 248];

function VisitManageList({ tab }: { tab: number; tabLabel: string }) {
  const [store] = useState(() => new VisitManageListStore(tab));
  const renderRow = useCallback((visit: VisitRecord) => <VisitManageRow visit={visit} store={store} />, [store]);
  return (
    <>
      <OnEventInFront name="VisitManage" when={(changed) => changed === tab} run={store.refresh} />
      <VisitList store={store} rowHeights={ROW_HEIGHTS} renderRow={renderRow}>
        <AddButtonView buttonValue="+添加到访" onClickHandle={() => navigate('AddVisitScreen')} />
      </VisitList>
    </>
  );
}

/** The front desk's view of the parents who will come, have come and stayed away. */
export class VisitManageScreen extends BaseScreen {
  private tab = APPOINTMENTS;

  constructor(props: BaseScreen['props']) {
    super(props);
    VisitManageFilterStore.clean();
  }

  componentWillUnmount() {
    VisitManageFilterStore.clean();
  }

  changeTab = (tab: number) => {
    this.tab = tab;
  };

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => true} onPress={() => navigate('VisitManageFilterScreen', { type: this.tab })} />
    </AppHeaderButtons>
  );

  render() {
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <SwipeTabs onChangeTab={this.changeTab}>
          <VisitManageList tabLabel="预约列表" tab={APPOINTMENTS} />
          <VisitManageList tabLabel="到访列表" tab={VISITS} />
          <VisitManageList tabLabel="爽约列表" tab={NO_SHOWS} />
        </SwipeTabs>
      </>
    );
  }
}
