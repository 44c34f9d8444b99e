import { BaseScreen } from '../../../navigation/BaseScreen';
import { CountLine, ListPage, ListStore, type RequestOf } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { HandoutApi, type HandoutRecord } from './api';
import { HandoutRecordCard, recordHeight } from './HandoutRecordCard';
import { previewHandout } from './lectureFiles';

class HandoutRecordStore extends ListStore<HandoutRecord> {
  protected readonly fetch = HandoutApi.handoutRecord;
  protected readonly toast = '加载中...';

  constructor(private readonly scheduleId: string) {
    super();
  }

  protected request(): RequestOf<typeof HandoutApi.handoutRecord> {
    return { scheduleId: this.scheduleId, name: this.searchString || undefined };
  }
}

const renderRow = (record: HandoutRecord) => <HandoutRecordCard record={record} onPreview={() => void previewHandout(record.handoutId)} />;

/** Every file that a lesson has been linked to. */
export class HandoutRecordScreen extends BaseScreen<{ scheduleId: string }> {
  store = new HandoutRecordStore(this.params.scheduleId);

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
