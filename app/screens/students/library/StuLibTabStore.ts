import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import type { StuLibFilterParams } from './StuLibFilterStore';
import { StuLibListStore } from './StuLibListStore';

/** The two tabs, each with a search, a filter and ticks of its own; the header's button belongs to the one in front. */
export class StuLibTabStore {
  readonly unallotted = new StuLibListStore(false);
  readonly allotted = new StuLibListStore(true);
  @observable accessor curTypeIndex = 0;

  @computed get shown() {
    return this.curTypeIndex ? this.allotted : this.unallotted;
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  openFilter = () => {
    const { params: filterParam, setFilter: callBack } = this.shown;
    navigate('StuLibFilterScreen', { filterParam, callBack } satisfies StuLibFilterParams);
  };
}
