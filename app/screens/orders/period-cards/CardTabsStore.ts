import { action, computed, observable } from 'mobx';
import {
  periodCardCloseSorts,
  PeriodCardCloseSortType,
  periodCardInUseSorts,
  PeriodCardInUseSortType,
} from '../../../services/parents/leadConstants';
import { ListStore } from '../../../ui/paging';

/** The two tabs that both lists of period cards have. */
export const cardTabs = [
  { name: '使用中', useStatusType: 1, sorts: periodCardInUseSorts, firstSort: PeriodCardInUseSortType.residuePeriodDESC },
  { name: '已关闭', useStatusType: 2, sorts: periodCardCloseSorts, firstSort: PeriodCardCloseSortType.closeDateDESC },
] as const;

export type CardTab = (typeof cardTabs)[number];

/** The cards of one tab, sorted as the user has chosen. */
export abstract class SortedCardStore<Row, Filter extends object = object> extends ListStore<Row, Filter> {
  @observable accessor sortIndex: number;

  constructor(readonly tab: CardTab) {
    super();
    this.sortIndex = tab.firstSort;
  }

  /** What the platform is sent for the chosen order. */
  protected get orders() {
    return this.tab.sorts[this.sortIndex].orders;
  }

  @action.bound setSortIndex(index: number) {
    if (index === this.sortIndex) return;
    this.sortIndex = index;
    void this.reload();
  }
}

/** The state of the two tabs and of the sort menu, which belongs to the tab that is shown. */
export class CardTabsStore<List extends SortedCardStore<any, any>> {
  @observable accessor curTypeIndex = 0;
  @observable accessor showDropMenuFlag = false;

  constructor(readonly lists: List[]) {}

  @computed get shown() {
    return this.lists[this.curTypeIndex];
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
  }

  @action.bound setShowDropMenuFlag(isShown: boolean) {
    this.showDropMenuFlag = isShown;
  }

  toggleMenu = () => this.setShowDropMenuFlag(!this.showDropMenuFlag);
}
