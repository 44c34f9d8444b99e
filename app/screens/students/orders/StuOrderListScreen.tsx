import { StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { StuOrderList } from './StuOrderList';
import { StuOrderTabStore } from './StuOrderTabStore';

/** All five fit on a small phone. */
const renderTabBar = (pages: TabPages) => <GradientTabBar {...pages} tabStyle={styles.tab} />;

/** The orders of one student. */
export class StuOrderListScreen extends BaseScreen<{ id: string; name: string; isNotSigned?: boolean }> {
  store = new StuOrderTabStore(this.params.id, this.params.isNotSigned);

  render() {
    const { name, isNotSigned } = this.params;
    return (
      <ListTabs store={this.store} title={`${name}的订单`} renderTabBar={isNotSigned ? null : renderTabBar}>
        {this.store.lists.map((list) => (
          <StuOrderList key={list.name} tabLabel={list.name} store={list} />
        ))}
      </ListTabs>
    );
  }
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 10 } });
