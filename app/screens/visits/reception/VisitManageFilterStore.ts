import { daysAround, VisitFilters } from '../lists/VisitFilters';

/** The filters of the front desk's lists, as long as its screen is open: at first all of them show today. */
export const VisitManageFilterStore = new VisitFilters(() => daysAround(0, 0));
