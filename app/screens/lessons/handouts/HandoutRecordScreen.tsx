import { BaseScreen } from '../../../navigation/BaseScreen';
import { CountLine, ListPage, PlainListStore } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { HandoutApi, type HandoutRecord } from './api';
import { HandoutRecordCard, recordHeight } from './HandoutRecordCard';
import { previewHandout } from './lectureFiles';

const renderRow = (record: HandoutRecord) => <HandoutRecordCard record={record} onPreview={() => void previewHandout(record.handoutId)} />;

/** Every file that a lesson has been linked to. */
export class HandoutRecordScreen extends BaseScreen<{ scheduleId: string }> {
  store = new PlainListStore(
    HandoutApi.handoutRecord,
    { scheduleId: this.params.scheduleId },
    { searchedFields: ['name'], toast: '加载中...' },
  );

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        search={{ placeholder: '请输入讲义名称' }}
        renderHead={() => <CountLine title="记录总数(条): " count={store.total} />}
        rowHeight={recordHeight}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂无数据" />}
      />
    );
  }
}
