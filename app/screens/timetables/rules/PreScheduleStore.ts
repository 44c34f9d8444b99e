import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import type { ScheduleDay } from '../../../services/timetables/WeekRecord';
import { weekStart } from '../../../services/timetables/weeks';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import type { DatedSlot } from '../week/mergeWeek';
import { ScheduleViewStore } from '../week/ScheduleViewStore';
import { ruleBook, type TimetableType } from './ruleBook';

/** A teacher's week with the rules of its slots. */
export abstract class PreScheduleStore {
  @observable accessor detailVisible = false;
  /** The slot whose rule is looked at. */
  @observable.ref accessor tempSchedule: DatedSlot | undefined;
  readonly week = new ScheduleViewStore((date = weekStart()) => this.fetchWeek(date), '数据加载中...');

  abstract readonly type: TimetableType;
  /** Missing for the user's own timetable. */
  abstract readonly teacherId: string | undefined;
  protected abstract fetchWeek(date: Date): Promise<ScheduleDay[]>;

  /** There is nothing to load before somebody is chosen. */
  protected get hasOwner() {
    return true;
  }

  fetchData = async () => {
    if (this.hasOwner) await this.week.load(this.week.wanted);
  };

  /** Shows the week of a day, also when its teacher is chosen only afterwards. */
  onSelectDate = (day: Date) => {
    this.week.want(day);
    return this.fetchData();
  };

  @action.bound setDetailVisible(visible: boolean) {
    this.detailVisible = visible;
  }

  closeDetail = () => this.setDetailVisible(false);

  @action.bound onClickSchedule(slot: DatedSlot) {
    const { type, teacherId } = this;
    const { date, sequence, startTime, endTime } = slot;
    if (slot.rule) {
      this.tempSchedule = slot;
      this.detailVisible = true;
    } else if (dayjs(date).isBefore(dayjs(), 'day')) notice.text('不能对今天之前的时间段设置属性');
    else navigate('PreScheduleEditScreen', { type, date, sequence, startTime, endTime, teacherId });
  }

  onDelScheduleItem = async () => {
    this.closeDetail();
    const { id } = this.tempSchedule!.rule!;
    const outcome = await tryOrAlert('删除中...', () => ruleBook(this).remove(id), this.fetchData);
    if (outcome !== 'refused') await this.fetchData();
  };

  onBatchDel = () => this.openBatch('PreScheduleBatchDelScreen');

  onBatchAdd = () => this.openBatch('PreScheduleBatchAddScreen');

  private openBatch(route: 'PreScheduleBatchDelScreen' | 'PreScheduleBatchAddScreen') {
    this.closeDetail();
    const { type, teacherId } = this;
    const { rule, date, startTime, endTime } = this.tempSchedule!;
    navigate(route, { type, teacherId, scheduleId: rule!.id, date, startTime, endTime });
  }
}
