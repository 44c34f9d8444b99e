import type { ReactElement } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import type { ExceptionRecordRow } from '../../../services/timetables/CourseApi';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../../ui/paging';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { AbnormalRecordRow, ROW_HEIGHT } from './AbnormalRecordRow';
import { type AbnormalRecordsListStore, AbnormalRecordsStore } from './AbnormalRecordsStore';

interface RecordsListProps {
  tabLabel: string;
  store: AbnormalRecordsListStore;
  renderRow: (record: ExceptionRecordRow) => ReactElement;
}

const RecordsList = ({ store, renderRow }: RecordsListProps) => (
  <ListPage
    store={store}
    search={{ placeholder: '请输入班组名称' }}
    renderHead={() => <CountLine title="记录总数(条)：" count={store.total} />}
    rowHeight={ROW_HEIGHT}
    renderRow={renderRow}
    renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦～" />}
  />
);

/** Lessons with leave or an explanation, and those that nobody explained in time. */
export class AbnormalRecordsTopTab extends BaseScreen {
  store = new AbnormalRecordsStore();
  pages = this.store.tabs.map(({ open, ...tab }) => ({
    ...tab,
    renderRow: (record: ExceptionRecordRow) => <AbnormalRecordRow record={record} onPress={() => open(record)} />,
  }));

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.shown.hasFilters} onPress={this.store.openFilter} />
    </AppHeaderButtons>
  );

  render() {
    return (
      <>
        <Header headerRight={this.renderFilterButton} />
        <SwipeTabs isEager onChangeTab={this.store.setCurTypeIndex}>
          {this.pages.map(({ name, list, renderRow }) => (
            <RecordsList key={name} tabLabel={name} store={list} renderRow={renderRow} />
          ))}
        </SwipeTabs>
      </>
    );
  }
}
