import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { AskedStore } from '../AskedStore';
import { AttendanceStatisticsApi } from '../AttendanceStatisticsApi';
import { PunchCardApi } from '../PunchCardApi';
import type { CardDate, DaySignData, MonthSignData } from '../records';
import { statusText } from '../statuses';
import { type DayMark, dotOf } from './calendarMarks';

const DAY = 'YYYY-MM-DD';

interface MonthQuestion {
  /** A day of the month. */
  day: string;
  /** The day that was selected when the month was asked for. */
  selected?: string;
}

/** One person's months and days: the user's own, or a colleague's. */
export class AttendanceCalendarStore {
  /** The selected day. */
  @observable accessor nowTime: string;
  /** Whose days these are. */
  @observable.ref accessor person: Pick<DaySignData, 'userName' | 'url'> | undefined;
  readonly month: AskedStore<MonthQuestion, MonthSignData>;
  readonly detail: AskedStore<string, DaySignData>;

  constructor(
    private readonly userId?: string,
    day?: dayjs.ConfigType,
  ) {
    this.nowTime = dayjs(day).format(DAY);
    this.month = new AskedStore<MonthQuestion, MonthSignData>(
      { day: this.nowTime, selected: this.nowTime },
      this.fetchMonth,
      '数据加载中...',
    );
    this.detail = new AskedStore(this.nowTime, this.fetchDay, '数据加载中...');
  }

  private fetchDay = async (day: string) => {
    const signData = await PunchCardApi.getSignData({ dateTime: startOfDay(day), userId: this.userId });
    this.setPerson(signData);
    return signData;
  };

  @action private setPerson({ userName, url }: DaySignData) {
    this.person = { userName, url };
  }

  private fetchMonth = ({ day }: MonthQuestion) => {
    const start = startOfDay(dayjs(day).startOf('month'))!;
    const end = endOfDay(dayjs(day).endOf('month'))!;
    return this.userId ? AttendanceStatisticsApi.getPersonalMonthly(start, end, this.userId) : PunchCardApi.getMonthSign(start, end);
  };

  /** What the calendar draws in its days. */
  @computed get marks(): Record<string, DayMark> {
    const { selected } = this.month.question;
    const days = this.month.data?.cardDateDtos ?? [];
    const mark = (day: CardDate): [string, DayMark] => {
      const isShown = day.datetime === this.nowTime;
      const accessibilityLabel = `${isShown ? '已选中 ' : ' '}${statusText(day.cardTypeList)}`;
      return [day.datetime, { ...dotOf(day, day.datetime === selected), selected: isShown, accessibilityLabel }];
    };
    // The selected day is marked at once, even before its month has loaded.
    return { [this.nowTime]: { selected: true, marked: false, accessibilityLabel: '已选中' }, ...Object.fromEntries(days.map(mark)) };
  }

  @action.bound selectDay(day: string) {
    const isOtherMonth = !dayjs(day).isSame(this.nowTime, 'month');
    this.nowTime = day;
    this.detail.ask(day);
    if (isOtherMonth) this.month.ask({ day, selected: day });
  }

  /** The same day of another month, or its last one. */
  @action.bound turnMonths(months: number) {
    if (!months) return;
    const day = dayjs(this.nowTime).add(months, 'month').format(DAY);
    this.nowTime = day;
    this.month.ask({ day });
    this.detail.ask(day);
  }

  load = () => Promise.all([this.month.load(), this.detail.load()]);
}
