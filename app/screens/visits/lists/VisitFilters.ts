import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import type { VisitNarrowing } from '../../../services/visits/VisitManageApi';
import type { VisitListType } from '../../../services/visits/VisitRecord';

export interface Days {
  beginDate: Date;
  endDate: Date;
}

/** What a list of visits is narrowed by. 0 is a choice. */
export interface VisitFilter extends Days, Pick<VisitNarrowing, 'signStatus' | 'lastTimeStatus'> {
  purposes: number[];
  accompanies: number[];
  channels: string[];
  createdAtStart?: Date;
  createdAtEnd?: Date;
  hasReceptionist?: 0 | 1;
}

/** Whole days, from so many before today to so many after it. */
export const daysAround = (before: number, after: number): Days => ({
  beginDate: dayjs().subtract(before, 'day').startOf('day').toDate(),
  endDate: dayjs().add(after, 'day').endOf('day').toDate(),
});

export const nothingBut = (days: Days): VisitFilter => ({ ...days, purposes: [], accompanies: [], channels: [] });

/** Both visit screens have these tabs, in the order of `VisitListType`. */
export const [APPOINTMENTS, VISITS, NO_SHOWS] = [0, 1, 2];

export const typeOf = (tab: number): VisitListType => tab + 1;

function fieldsOf(tab: number, filter: VisitFilter): Partial<VisitFilter> {
  const { beginDate, endDate, purposes, accompanies, channels } = filter;
  const shared = { beginDate, endDate, purposes, accompanies, channels };
  const { createdAtStart, createdAtEnd, signStatus, lastTimeStatus, hasReceptionist } = filter;
  if (tab === APPOINTMENTS) return { ...shared, createdAtStart, createdAtEnd };
  if (tab === VISITS) return { ...shared, signStatus, lastTimeStatus, hasReceptionist };
  return shared;
}

/** A filter for each of the three lists. Days that nobody has chosen move on with the calendar. */
export class VisitFilters {
  @observable.ref private accessor chosen: Partial<VisitFilter>[] = [];

  constructor(private readonly firstDays: (tab: number) => Days) {}

  get filterParamsArr() {
    return [APPOINTMENTS, VISITS, NO_SHOWS].map((tab): VisitFilter => ({ ...nothingBut(this.firstDays(tab)), ...this.chosen[tab] }));
  }

  @action.bound setFilterParams(tab: number, filter: VisitFilter) {
    const { beginDate, endDate, ...rest } = fieldsOf(tab, filter);
    const first = this.firstDays(tab);
    const areFirst = Number(beginDate) === Number(first.beginDate) && Number(endDate) === Number(first.endDate);
    const chosen = [...this.chosen];
    chosen[tab] = areFirst ? rest : { beginDate, endDate, ...rest };
    this.chosen = chosen;
  }
}
