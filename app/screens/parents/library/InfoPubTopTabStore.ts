import { navigate } from '../../../navigation/NavigationService';
import { ListTabsStore } from '../../../ui/paging';
import { AllottedStore } from './AllottedStore';
import type { InfoPubListStore } from './InfoPubListStore';
import { UnallottedStore } from './UnallottedStore';

/** The tab of parents whom somebody looks after. */
export const ALLOTTED = 1;

/** Parents whom nobody looks after yet, and the others. Each tab has ticks of its own, too. */
export class InfoPubTopTabStore extends ListTabsStore<InfoPubListStore> {
  constructor(first?: number) {
    super([new UnallottedStore(), new AllottedStore()], first);
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('InfoLibFilterScreen', { filterParam: params, callBack: setFilter });
  };
}
