import { navigate } from '../../../navigation/NavigationService';
import { ListTabsStore } from '../../../ui/paging';
import { AllottedStore } from './AllottedStore';
import type { InfoPubListStore } from './InfoPubListStore';
import { UnallottedStore } from './UnallottedStore';

/** Parents whom nobody looks after yet, and the others. Each tab has ticks of its own, too. */
export class InfoPubTopTabStore extends ListTabsStore<InfoPubListStore> {
  constructor(
    readonly unallotted = new UnallottedStore(),
    readonly allotted = new AllottedStore(),
  ) {
    super([unallotted, allotted]);
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('InfoLibFilterScreen', { filterParam: params, callBack: setFilter });
  };
}
