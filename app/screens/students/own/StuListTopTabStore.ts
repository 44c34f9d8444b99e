import { action, computed, observable } from 'mobx';
import type { MyStuFilterParams } from './MyStuFilterParam';
import { navigate } from '../../../navigation/NavigationService';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { MyStuListStore } from './MyStuListStore';

/** The three tabs, each with its own search and filter. */
export class StuListTopTabStore {
  readonly lists = [StuSignedType.unContract, StuSignedType.contract, StuSignedType.graduate].map((type) => new MyStuListStore(type));
  @observable accessor curTypeIndex = 1;

  @computed get shown() {
    return this.lists[this.curTypeIndex];
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  openFilter = () => {
    const { stuSignedType, params, setFilter } = this.shown;
    navigate('MyStuFilterScreen', { ...params, type: stuSignedType, callBack: setFilter } satisfies MyStuFilterParams);
  };
}
