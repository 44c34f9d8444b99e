import { navigate } from '../../../../navigation/NavigationService';
import { ListTabsStore } from '../../../../ui/paging';
import { cardTabs } from '../cardTabs';
import { PeriodCardListStore } from './PeriodCardListStore';

/** The two tabs, each with its own search, order and filter. */
export class PeriodCardTopTabStore extends ListTabsStore<PeriodCardListStore> {
  constructor() {
    super(cardTabs.map((tab) => new PeriodCardListStore(tab)));
  }

  openFilter = () => {
    const { params, tab, setFilter } = this.shown;
    navigate('PeriodCardCommonTagsScreen', { ...params, type: tab.useStatusType, callBack: setFilter });
  };
}
