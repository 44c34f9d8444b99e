import { CALL_ROW_HEIGHT, CallRow } from '../../../crm/calls/CallRow';
import { OnCallEnd } from '../../../crm/calls/OnCallEnd';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import type { PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { type CallListParams, CallRecordListStore } from './CallRecordListStore';

const INCOMING = 1;

const search = { placeholder: '请搜索操作人', inputLengthLimit: 15 };

/** All calls of a parent, a student or an organisation. */
export class CallRecordListScreen extends BaseScreen<CallListParams> {
  store = new CallRecordListStore(this.params);

  openFilter = () => {
    const { params: query, setFilter } = this.store;
    const { type, tenantId } = this.params;
    navigate('FilterDateScreen', { type, tenantId, query, callBack: setFilter });
  };

  openCall = (call: PhoneCallRecord) => {
    const { id, type, isStu } = this.params;
    navigate('CallRecodeVisitForm', { type, item: { ...call }, canOperation: call.canOperation, ...(isStu && { stuId: id }) });
  };

  renderRow = (call: PhoneCallRecord) => {
    const { isStu } = this.params;
    const isIncoming = call.callType === INCOMING;
    return (
      <CallRow
        hasLine
        phone={isStu ? call.toPhone : call.contactNumber || (isIncoming ? call.callerNumber : call.calleeNumber)}
        isIncoming={isIncoming}
        createdAt={call.startTime || call.createdAt}
        operator={call.userName || call.operator}
        seconds={isStu ? call.duration : call.callLastsTime}
        onPress={() => this.openCall(call)}
      />
    );
  };

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <OnEventInFront name="refreshMyCustomerCallRecord" run={store.renewQuietly} />
        <OnCallEnd run={store.renewQuietly} />
        <ListPage
          store={store}
          search={search}
          renderHead={() => <CountLine title="记录总数(条):" count={store.total} />}
          rowHeight={CALL_ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => (
            <EmptyView
              emptyType={EmptyType.EmptyTypeNoRecord}
              emptyText={store.searchString ? '没有符合条件的通话记录哟~' : '暂时没有信息哦～'}
            />
          )}
        />
      </>
    );
  }
}
