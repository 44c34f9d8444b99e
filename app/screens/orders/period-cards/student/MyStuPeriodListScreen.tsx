import { StyleSheet } from 'react-native';
import { PeriodCardRow } from '../../../../crm/orders/PeriodCardRow';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { Header } from '../../../../navigation/ScreenFrame';
import type { PeriodCardRecord } from '../../../../services/orders/PeriodCardRecord';
import { CountLine, ListPage } from '../../../../ui/paging';
import { theme } from '../../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../../ui/views/EmptyView';
import { CardTabs } from '../CardTabs';
import { cardTabs, CardTabsStore } from '../CardTabsStore';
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
export class MyStuPeriodListScreen extends BaseScreen<{ id: string; name: string }> {
  store = new CardTabsStore(cardTabs.map((tab) => new StuPeriodCardListStore(this.params.id!, tab)));

  renderSortButton = () => (
    <AppHeaderButtons>
      <Item title="排序" iconName="Groupfuzhi" onPress={this.store.toggleMenu} />
    </AppHeaderButtons>
  );

  render() {
    const { store } = this;
    return (
      <>
        <Header title={`${this.params.name ?? ''}的课时卡`} headerRight={this.renderSortButton} />
        <CardTabs store={store}>
          {store.lists.map((list) => (
            <StuPeriodCardList key={list.tab.name} tabLabel={list.tab.name} store={list} />
          ))}
        </CardTabs>
      </>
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
