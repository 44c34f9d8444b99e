import { action, computed, observable } from 'mobx';
import type { ListStore } from './ListStore';

/** A list, or a page of another kind that has a filter. */
type Tab = Pick<ListStore<any, any>, 'hasFilters'> & Partial<Pick<ListStore<any, any>, 'sorts' | 'sortIndex' | 'setSortIndex'>>;

/** Store of a `ListTabs`: lists in tabs, each with its own search, order and filter. */
export class ListTabsStore<List extends Tab = Tab> {
  @observable accessor curTypeIndex: number;
  @observable accessor showDropMenuFlag = false;
  /** Opens the filter of the list that is shown. */
  openFilter?: () => void;

  constructor(
    readonly lists: List[],
    first = 0,
  ) {
    this.curTypeIndex = first;
  }

  @computed get shown() {
    return this.lists[this.curTypeIndex];
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  @action.bound setShowDropMenuFlag(isShown: boolean) {
    this.showDropMenuFlag = isShown;
  }
}
