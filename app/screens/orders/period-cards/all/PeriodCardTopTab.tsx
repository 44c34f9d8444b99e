import { BaseScreen } from '../../../../navigation/BaseScreen';
import { ListTabs } from '../../../../navigation/ListTabs';
import { renderTabBar } from '../cardTabs';
import { PeriodCardList } from './PeriodCardList';
import { PeriodCardTopTabStore } from './PeriodCardTopTabStore';

/** The period cards of the user's own students. */
export class PeriodCardTopTab extends BaseScreen {
  store = new PeriodCardTopTabStore();

  render() {
    return (
      <ListTabs store={this.store} renderTabBar={renderTabBar}>
        {this.store.lists.map((list) => (
          <PeriodCardList key={list.tab.name} tabLabel={list.tab.name} store={list} />
        ))}
      </ListTabs>
    );
  }
}
