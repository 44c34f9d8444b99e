import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { idsByGroup, type TagSelectionMap } from '../../../ui/filter/TagChoice';
import { ParentListStore } from './ParentListStore';
import type { ParentFilterParams } from './ParentFilterStore';

/** The two tabs. Each has its own search, sort and filter; the tags chosen last are offered to both. */
export class ParentTopTabStore {
  readonly lists = [new ParentListStore(0), new ParentListStore(1)];
  @observable accessor curTypeIndex = 0;
  @observable accessor showDropMenuFlag = false;
  private returnSignsArr: TagSelectionMap | undefined;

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
      callBack: (tags, filter) => {
        this.returnSignsArr = tags;
        shown.setFilter({ ...filter, signs: idsByGroup(tags) });
      },
    } satisfies ParentFilterParams);
  };
}
