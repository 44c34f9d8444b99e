import { daysAround, VisitFilters } from '../lists/VisitFilters';

/** The filters of the front desk's lists: at first all of them show today. */
export class VisitManageFilterStore extends VisitFilters {
  constructor() {
    super(() => daysAround(0, 0));
  }
}
