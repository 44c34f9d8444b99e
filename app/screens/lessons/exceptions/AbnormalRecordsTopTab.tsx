import { useCallback } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { navigate } from '../../../navigation/NavigationService';
import type { ExceptionRecordRow } from '../../../services/timetables/CourseApi';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { AbnormalRecordRow, ROW_HEIGHT } from './AbnormalRecordRow';
import { type AbnormalRecordsListStore, AbnormalRecordsStore } from './AbnormalRecordsStore';

const RecordsList = ({ store }: { tabLabel: string; store: AbnormalRecordsListStore }) => (
  <ListPage
    store={store}
    search={{ placeholder: '请输入班组名称' }}
    renderHead={() => <CountLine title="记录总数(条)：" count={store.total} />}
    rowHeight={ROW_HEIGHT}
    renderRow={useCallback(
      (record: ExceptionRecordRow) => (
        <AbnormalRecordRow record={record} onPress={() => navigate(store.detail, { id: record.id })} />
      ),
      [store],
    )}
    renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦～" />}
  />
);

/** Lessons with leave or an explanation, and those that nobody explained in time. */
export class AbnormalRecordsTopTab extends BaseScreen {
  store = new AbnormalRecordsStore();

  render() {
    return (
      <ListTabs isEager store={this.store}>
        {this.store.lists.map((list) => (
          <RecordsList key={list.name} tabLabel={list.name} store={list} />
        ))}
      </ListTabs>
    );
  }
}
