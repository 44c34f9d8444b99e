import { action, computed, observable } from 'mobx';
import { navigate } from '../../navigation/NavigationService';
import { ParentListStore } from './ParentListStore';
import type { ParentFilter } from './parentFilter';

/** Chosen tags by the id of their group, as the filter hands them back. */
type ChosenTags = Record<string, { id: string }[]>;

/** The two tabs. Each has its own search, sort and filter; the tags chosen last are offered to both. */
export class ParentTopTabStore {
  readonly lists = [new ParentListStore(0), new ParentListStore(1)];
  @observable accessor curTypeIndex = 0;
  @observable accessor showDropMenuFlag = false;
  private returnSignsArr: ChosenTags | undefined;

  @computed get shown() {
    return this.lists[this.curTypeIndex];
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  @action.bound setShowDropMenuFlag(shown: boolean) {
    this.showDropMenuFlag = shown;
  }

  openFilter = () => {
    const { shown } = this;
    navigate('ParentCommonTagsScreen', {
      selectedTags: this.returnSignsArr,
      oriFilterParams: shown.params,
      looseSelection: true,
      signStatus: shown.signedType === 1,
      callBack: (tags: ChosenTags, filter: ParentFilter) => {
        this.returnSignsArr = tags;
        const signs = Object.fromEntries(Object.entries(tags).map(([group, chosen]) => [group, chosen.map(({ id }) => id)]));
        shown.setFilter({ ...filter, signs });
      },
    });
  };
}
