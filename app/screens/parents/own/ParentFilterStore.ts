import { action, observable } from 'mobx';
import { InfoLibApi, type InfoSource } from '../../../services/parents/InfoLibApi';
import { isSameId } from '../../../services/utils/isSameId';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { logTagFailure, TagChoice, type TagSelectionMap } from '../../../ui/filter/TagChoice';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { ParentFilter } from './parentFilter';

export interface ParentFilterParams {
  selectedTags?: TagSelectionMap;
  oriFilterParams: ParentFilter;
  /** The parents have signed. */
  signStatus: boolean;
  callBack: (tags: TagSelectionMap, filter: ParentFilter) => void;
}

const nothing: ParentFilter = { infoFrom: [], followAction: [] };

/** The chosen tags are shared by both tabs. Tags of a group that this tab excludes are left out. */
const tagsBeside = (marked: string[] = [], tags: TagSelectionMap = {}) =>
  Object.fromEntries(Object.entries(tags).filter(([group]) => !marked.some((id) => isSameId(id, group))));

export class ParentFilterStore extends FilterStore<ParentFilter> {
  override readonly choice: TagChoice;
  @observable.ref accessor infoSourceArr: InfoSource[] = [];

  constructor({ selectedTags, oriFilterParams, callBack }: ParentFilterParams) {
    const { noTags, noAll, signs: _, ...filter } = oriFilterParams;
    // Several tags of each group can be chosen, also such as cannot be given any more.
    const choice = new TagChoice({ tags: tagsBeside(noTags, selectedTags), noTags, noAll }, true);
    const confirm = (values: ParentFilter) => {
      const { tags, ...without } = choice.result;
      callBack(tags, { ...values, ...without });
    };
    super(filter, confirm, nothing);
    this.choice = choice;
  }

  load = () =>
    LazyRequest(
      () =>
        Promise.all([
          InfoLibApi.getParentTags(true).then(this.choice.setTagsData, logTagFailure),
          InfoLibApi.getInfoSource().then(this.setSources),
        ]),
      '加载中...',
    );

  @action.bound private setSources(sources: InfoSource[]) {
    this.infoSourceArr = sources;
  }
}
