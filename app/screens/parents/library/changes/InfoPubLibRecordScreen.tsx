import { BaseScreen } from '../../../../navigation/BaseScreen';
import { FilterHeader } from '../../../../navigation/FilterHeader';
import type { InfoChangeRecord } from '../../../../services/parents/InfoLibApi';
import { ListPage } from '../../../../ui/paging';
import { EmptyView } from '../../../../ui/views/EmptyView';
import { OnEvent } from '../../../../ui/views/OnEvent';
import { CHANGE_ROW_HEIGHT, ChangeRow } from './ChangeRow';
import { InfoLibRecordStore } from './InfoLibRecordStore';

/** The library's change log. */
export class InfoPubLibRecordScreen extends BaseScreen {
  store = new InfoLibRecordStore();

  openFilter = () => {
    const { params, setFilter } = this.store;
    this.props.navigation.navigate('InfoRecordFilterScreen', { filterParams: params, callBack: setFilter });
  };

  renderRow = (change: InfoChangeRecord, index: number) => (
    <ChangeRow change={change} isFirst={index === 0} isLast={index === this.store.total - 1} />
  );

  render() {
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <OnEvent name="InfoPubRefresh" run={this.store.reloadQuietly} />
        <OnEvent name="InfoPubTransferred" run={this.store.reloadQuietly} />
        <ListPage
          store={this.store}
          search={{ placeholder: '请输入姓名', autoFocus: true }}
          rowHeight={CHANGE_ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyText="未搜索到相关记录" />}
        />
      </>
    );
  }
}
