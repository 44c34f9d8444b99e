import { useCallback } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { navigate } from '../../../navigation/NavigationService';
import type { VisitRecord } from '../../../services/visits/VisitRecord';
import { ListTabsStore } from '../../../ui/paging';
import { AddButtonView } from '../../../ui/views/AddButtonView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { APPOINTMENTS, NO_SHOWS, VISITS } from '../lists/VisitFilters';
import { VisitList } from '../lists/VisitList';
import { VisitManageFilterStore } from './VisitManageFilterStore';
import { VisitManageListStore } from './VisitManageListStore';
import { VisitManageRow } from './VisitManageRow';

const ROW_HEIGHTS = [310, 339, 248];

function VisitManageList({ store }: { store: VisitManageListStore; tabLabel: string }) {
  const renderRow = useCallback((visit: VisitRecord) => <VisitManageRow visit={visit} store={store} />, [store]);
  return (
    <>
      <OnEventInFront name="VisitManage" when={(changed) => changed === store.tab} run={store.refresh} />
      <VisitList store={store} rowHeights={ROW_HEIGHTS} renderRow={renderRow}>
        <AddButtonView buttonValue="+添加到访" onClickHandle={() => navigate('AddVisitScreen')} />
      </VisitList>
    </>
  );
}

class VisitManageStore extends ListTabsStore<VisitManageListStore> {
  openFilter = () => navigate('VisitManageFilterScreen', { type: this.curTypeIndex, filters: this.filters });

  constructor(
    first?: number,
    private readonly filters = new VisitManageFilterStore(),
  ) {
    super(
      [APPOINTMENTS, VISITS, NO_SHOWS].map((tab) => new VisitManageListStore(tab, filters)),
      first,
    );
  }
}

/** The front desk's view of the parents who will come, have come and stayed away. */
export class VisitManageScreen extends BaseScreen<{ initialPage?: number }> {
  store = new VisitManageStore(this.params.initialPage);

  render() {
    const [appointments, visits, noShows] = this.store.lists;
    return (
      <ListTabs store={this.store}>
        <VisitManageList tabLabel="预约列表" store={appointments} />
        <VisitManageList tabLabel="到访列表" store={visits} />
        <VisitManageList tabLabel="爽约列表" store={noShows} />
      </ListTabs>
    );
  }
}
