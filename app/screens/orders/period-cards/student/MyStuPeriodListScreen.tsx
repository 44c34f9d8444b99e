import { StyleSheet } from 'react-native';
import { PeriodCardRow } from '../../../../crm/orders/PeriodCardRow';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { ListTabs } from '../../../../navigation/ListTabs';
import type { PeriodCardRecord } from '../../../../services/orders/PeriodCardRecord';
import { CountLine, ListPage, ListTabsStore } from '../../../../ui/paging';
import { theme } from '../../../../ui/theme';
import { EmptyType, EmptyView } from '../../../../ui/views/EmptyView';
import { cardTabs, renderTabBar } from '../cardTabs';
import { StuPeriodCardListStore } from './StuPeriodCardListStore';

const ROW = 75;

const renderRow = (card: PeriodCardRecord) => <PeriodCardRow card={card} style={styles.row} />;

const StuPeriodCardList = ({ store }: { store: StuPeriodCardListStore; tabLabel: string }) => (
  <ListPage
    store={store}
    renderHead={() => <CountLine title="当前课时卡总数(条):" count={store.total} />}
    rowHeight={ROW}
    renderRow={renderRow}
    renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} imageWidth={103} imageHeight={78} emptyText="暂时还没有订单哦~" />}
  />
);

/** All period cards of one student. They open without refund, transfer or renewal. */
export class MyStuPeriodListScreen extends BaseScreen<{ id: string; name?: string }> {
  store = new ListTabsStore(cardTabs.map((tab) => new StuPeriodCardListStore(this.params.id, tab)));

  render() {
    return (
      <ListTabs store={this.store} title={`${this.params.name ?? ''}的课时卡`} renderTabBar={renderTabBar}>
        {this.store.lists.map((list) => (
          <StuPeriodCardList key={list.tab.name} tabLabel={list.tab.name} store={list} />
        ))}
      </ListTabs>
    );
  }
}

const styles = StyleSheet.create({
  row: {
    height: ROW,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
});
