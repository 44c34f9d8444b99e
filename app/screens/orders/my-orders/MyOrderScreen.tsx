import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { GradientTabBar } from '../../../ui/tabs/GradientTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { MyOrderList } from './MyOrderList';
import { MyOrderScreenStore } from './MyOrderScreenStore';

/** All six fit on a small phone. */
const renderTabBar = (pages: TabPages) => <GradientTabBar {...pages} tabStyle={{ paddingHorizontal: 6 }} />;

/** The orders of the user's own students. */
export class MyOrderScreen extends BaseScreen {
  store = new MyOrderScreenStore();

  render() {
    return (
      <ListTabs store={this.store} renderTabBar={renderTabBar}>
        {this.store.lists.map((list) => (
          <MyOrderList key={list.name} tabLabel={list.name} store={list} />
        ))}
      </ListTabs>
    );
  }
}
