import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { tellRefusal } from '../../../services/http/tellRefusal';
import type { ScheduleDay } from '../../../services/timetables/WeekRecord';
import { weekdayOf, weekStart } from '../../../services/timetables/weeks';
import { newestOnly } from '../../../services/utils/newestOnly';
import { LazyRequest, run } from '../../../ui/loading/attempt';
import { mergeWeek } from './mergeWeek';

/** Without a date the platform gives the current week. */
type FetchWeek = (date?: Date) => Promise<ScheduleDay[] | null>;

/**
 * The week of a timetable. What is shown and the date that it belongs to change together, so that no slot stands under a
 * date or a teacher that it does not belong to.
 */
export class ScheduleViewStore {
  /** Missing until a week has loaded. */
  @observable.struct accessor data: ScheduleDay[] | undefined;
  /** Monday of the week that is shown. */
  @observable.ref accessor date = weekStart();
  @observable accessor hasFailed = false;
  @observable accessor isLoading = true;
  private asked: Date | undefined;
  private readonly begin = newestOnly();

  constructor(
    private readonly fetch: FetchWeek,
    /** Without it the weeks load in the background. */
    private readonly toast?: string,
  ) {}

  /** Monday of the week that was asked for last. */
  get wanted() {
    return this.asked ?? weekStart();
  }

  @computed get headerData() {
    return (this.data ?? []).map(({ date }) => {
      const day = dayjs(date);
      return { date, year: day.year(), renderDate: day.format('MM/DD'), day: weekdayOf(day) };
    });
  }

  /** The slots of the first day, which are those of all days. */
  @computed get periodData() {
    return (this.data?.[0]?.info ?? []).map(({ sequence, startTime, endTime }) => ({ sequence, startTime, endTime }));
  }

  @computed get scheduleData() {
    return mergeWeek(this.data ?? []);
  }

  /** The next load brings the week of this day. */
  want(day?: Date) {
    if (day) this.asked = weekStart(day);
  }

  /**
   * Loads the week of a day. Without one it loads the last week anew, because something in it has changed: if that fails, the old one is no
   * longer shown, in which a slot may look free that was taken. Returns whether the week came; the user has been told of a failure.
   */
  load = async (day?: Date) => {
    this.want(day);
    const date = this.asked;
    const isNewest = this.begin();
    const read = async () => {
      const week = await this.fetch(date);
      if (isNewest()) this.setData(week ?? undefined, date ?? weekStart(week?.[0]?.date));
    };
    this.setLoading(true);
    const isLoaded = await (this.toast ? LazyRequest(read, this.toast) : run(read, () => {}, tellRefusal));
    if (!isNewest()) return isLoaded;
    if (!isLoaded) this.fail(!!day);
    this.setLoading(false);
    return isLoaded;
  };

  @action private setLoading(isLoading: boolean) {
    this.isLoading = isLoading;
  }

  /** Removes the week before somebody else's is shown, and ignores one that is still on its way. */
  @action.bound clear() {
    this.begin();
    this.data = undefined;
    this.hasFailed = false;
    this.isLoading = false;
  }

  @action private setData(week: ScheduleDay[] | undefined, date: Date) {
    this.data = week;
    this.date = date;
    this.hasFailed = false;
  }

  @action private fail(keepsOld: boolean) {
    if (!keepsOld) this.data = undefined;
    // The week on the screen stays, so the next load asks for that one again.
    if (this.data) this.asked = this.date;
    else this.hasFailed = true;
  }
}
