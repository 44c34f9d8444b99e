import { CALL_ROW_HEIGHT, CallRow } from '../../../crm/calls/CallRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import type { PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { CallListStore } from './CallListStore';

const [INCOMING, OUTGOING] = [1, 2];

const renderRow = (call: PhoneCallRecord) => (
  <CallRow
    hasLine
    phone={call.callType === INCOMING ? call.callerNum : call.calleeNum}
    isIncoming={call.callType !== OUTGOING}
    createdAt={call.contactTime}
    operator={call.userName}
    operatorLabel="员工姓名"
    seconds={call.duration}
    iconSize={13}
    onPress={() => navigate('CallDetailsScreen', { item: { ...call } })}
  />
);

const renderEmpty = () => (
  <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦～" imageWidth={103} imageHeight={78} />
);

/** The calls of the organisation's staff. Only people who run the organisation see this screen. */
export class CallListScreen extends BaseScreen {
  store = new CallListStore();

  openFilter = () => {
    const { params: filterParams, setFilter: callBack } = this.store;
    navigate('CallFilterScreen', { filterParams, callBack });
  };

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <ListPage
          store={store}
          renderHead={() => <CountLine title="外呼总量(条):" count={store.total} />}
          rowHeight={CALL_ROW_HEIGHT}
          renderRow={renderRow}
          renderEmpty={renderEmpty}
        />
      </>
    );
  }
}
