import { useCallback } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { navigate } from '../../../navigation/NavigationService';
import type { MyVisitRecord } from '../../../services/visits/VisitRecord';
import { AddButtonView } from '../../../ui/views/AddButtonView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { MY_PLAN } from '../forms/plans';
import { VisitList } from '../lists/VisitList';
import { MyVisitCard } from './MyVisitCard';
import type { MyVisitListStore } from './MyVisitListStore';
import { MyVisitStore } from './MyVisitStore';

const ROW_HEIGHTS = [310, 294, 242];

function MyVisitList({ store }: { store: MyVisitListStore; tabLabel: string }) {
  const renderRow = useCallback((visit: MyVisitRecord) => <MyVisitCard visit={visit} store={store} />, [store]);
  return (
    <>
      <OnEventInFront name="MyVisitScreenRefresh" run={store.refresh} />
      <VisitList store={store} rowHeights={ROW_HEIGHTS} renderRow={renderRow} />
    </>
  );
}

const addAppointment = () =>
  navigate('AddVisitApntScreen', {
    parentDisabled: false,
    routeId: MY_PLAN.routeId,
    mainFuncId: MY_PLAN.parentId,
  });

/** The parents whom the user has invited. */
export class MyVisitScreen extends BaseScreen<{ initialPage: number }> {
  store = new MyVisitStore(this.params.initialPage);

  render() {
    const [appointments, visits, noShows] = this.store.lists;
    return (
      <>
        <ListTabs isEager store={this.store}>
          <MyVisitList tabLabel="预约列表" store={appointments} />
          <MyVisitList tabLabel="到访列表" store={visits} />
          <MyVisitList tabLabel="爽约列表" store={noShows} />
        </ListTabs>
        <AddButtonView buttonValue="+添加预约到访" onClickHandle={addAppointment} />
      </>
    );
  }
}
