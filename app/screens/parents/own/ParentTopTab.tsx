import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { ParentListView } from './ParentListView';
import { ParentTopTabStore } from './ParentTopTabStore';

const renderTabBar = (pages: TabPages) => <PillTabBar {...pages} leftIcon="weiqianyue" rightIcon="yiqianyue" />;

/** The parents whom the user looks after. */
export class ParentTopTab extends BaseScreen {
  store = new ParentTopTabStore();

  render() {
    const { lists } = this.store;
    return (
      <ListTabs store={this.store} renderTabBar={renderTabBar}>
        <ParentListView tabLabel="未签约" store={lists[0]} />
        <ParentListView tabLabel="已签约" store={lists[1]} />
      </ListTabs>
    );
  }
}
