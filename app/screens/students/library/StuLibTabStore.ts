import { navigate } from '../../../navigation/NavigationService';
import { ListTabsStore } from '../../../ui/paging';
import { StuLibListStore } from './StuLibListStore';

/** Students for whom nobody is responsible yet, and the others. Each tab has ticks of its own, too. */
export class StuLibTabStore extends ListTabsStore<StuLibListStore> {
  constructor() {
    super([new StuLibListStore(false), new StuLibListStore(true)]);
  }

  openFilter = () => {
    const { params: filterParam, setFilter: callBack } = this.shown;
    navigate('StuLibFilterScreen', { filterParam, callBack });
  };
}
