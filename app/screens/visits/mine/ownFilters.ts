import { APPOINTMENTS, daysAround, type VisitFilter } from '../lists/VisitFilters';

/** The titles of their filter screen tell which list is filtered. */
export const filterTitles = ['预约筛选', '到访筛选', '爽约筛选'];

export interface VisitFilterParams extends VisitFilter {
  title: string;
  callBack: (filter: VisitFilter) => void;
}

/** Inviters first see the appointments of the coming week, and the visits and no-shows of the past one. */
export const firstDaysOf = (tab: number) => (tab === APPOINTMENTS ? daysAround(0, 6) : daysAround(6, 0));
