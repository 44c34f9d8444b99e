import {
  periodCardCloseSorts,
  PeriodCardCloseSortType,
  periodCardInUseSorts,
  PeriodCardInUseSortType,
} from '../../../services/parents/leadConstants';
import { ListStore } from '../../../ui/paging';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import type { TabPages } from '../../../ui/tabs/tabBar';

/** The two tabs that both lists of period cards have. */
export const cardTabs = [
  { name: '使用中', useStatusType: 1, sorts: periodCardInUseSorts, firstSort: PeriodCardInUseSortType.residuePeriodDESC },
  { name: '已关闭', useStatusType: 2, sorts: periodCardCloseSorts, firstSort: PeriodCardCloseSortType.closeDateDESC },
] as const;

export type CardTab = (typeof cardTabs)[number];

export const renderTabBar = (pages: TabPages) => <PillTabBar {...pages} leftIcon="yiqianyue" rightIcon="weiqianyue" />;

/** The cards of one tab. */
export abstract class CardListStore<Row, Filter extends object = object> extends ListStore<Row, Filter> {
  readonly sorts: CardTab['sorts'];

  constructor(readonly tab: CardTab) {
    super();
    this.sorts = tab.sorts;
    this.sortIndex = tab.firstSort;
  }
}
