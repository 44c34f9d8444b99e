import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { InfoPubStatus } from '../../../services/parents/leadConstants';
import { AllottedStore } from './AllottedStore';
import { UnallottedStore } from './UnallottedStore';

/** The two tabs, each with a search, a sort, a filter and ticks of its own; the header's buttons belong to the one in front. */
export class InfoPubTopTabStore {
  readonly unallotted = new UnallottedStore();
  readonly allotted = new AllottedStore();
  @observable accessor curTypeIndex = InfoPubStatus.unassignedStatus;
  @observable accessor showDropMenuFlag = false;

  @computed get shown() {
    return this.curTypeIndex === InfoPubStatus.allocatedStatus ? this.allotted : this.unallotted;
  }

  @action.bound setCurTypeIndex(index: InfoPubStatus) {
    this.curTypeIndex = index;
  }

  @action.bound setShowDropMenuFlag(shown: boolean) {
    this.showDropMenuFlag = shown;
  }

  openFilter = () => {
    const { params, setFilter } = this.shown;
    navigate('InfoLibFilterScreen', { filterParam: params, callBack: setFilter });
  };
}
