import { BaseScreen } from '../../../navigation/BaseScreen';
import { ListTabs } from '../../../navigation/ListTabs';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';
import { StuLibList } from './StuLibList';
import { StuLibTabStore } from './StuLibTabStore';

const renderTabBar = (pages: TabPages) => <PillTabBar {...pages} leftIcon="weifenpei" rightIcon="yifenpei" />;

/** All students of the institution, for the people who decide which colleague is responsible for them. */
export class StuLibTopTab extends BaseScreen {
  store = new StuLibTabStore();

  render() {
    const [unallotted, allotted] = this.store.lists;
    return (
      <ListTabs store={this.store} renderTabBar={renderTabBar}>
        <StuLibList tabLabel="未分配" store={unallotted} />
        <StuLibList tabLabel="已分配" store={allotted} />
      </ListTabs>
    );
  }
}
