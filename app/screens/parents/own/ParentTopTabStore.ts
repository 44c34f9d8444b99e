import { navigate } from '../../../navigation/NavigationService';
import { idsByGroup, type TagSelectionMap } from '../../../ui/filter/TagChoice';
import { ListTabsStore } from '../../../ui/paging';
import { ParentListStore } from './ParentListStore';

/** The two tabs, each with its own search, sort and filter. The tags chosen last are offered to a tab that has none. */
export class ParentTopTabStore extends ListTabsStore<ParentListStore> {
  private returnSignsArr: TagSelectionMap | undefined;
  /** The chosen tags of each list. */
  private readonly tagsOf = new Map<ParentListStore, TagSelectionMap>();

  constructor() {
    super([new ParentListStore(0), new ParentListStore(1)]);
  }

  openFilter = () => {
    const { shown } = this;
    const own = this.tagsOf.get(shown);
    navigate('ParentCommonTagsScreen', {
      selectedTags: own && Object.keys(own).length ? own : this.returnSignsArr,
      oriFilterParams: shown.params,
      signStatus: shown.signedType === 1,
      callBack: (tags, filter) => {
        this.returnSignsArr = tags;
        this.tagsOf.set(shown, tags);
        shown.setFilter({ ...filter, signs: idsByGroup(tags) });
      },
    });
  };
}
