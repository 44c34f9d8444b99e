import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { FormObject } from '../../forms/FormObject';
import type { FormPageStore } from '../../forms/FormPage';
import { alertText } from '../../ui/dialogs/tryOrAlert';

/** The days between which something is deleted. Each day limits the choice of the other. */
export abstract class DayRangeStore implements FormPageStore {
  readonly form = new FormObject();
  @observable.ref accessor startDate: Date | undefined;
  @observable.ref accessor endDate: Date | undefined;

  abstract submit: () => void;

  @action.bound setStartDate(date: Date) {
    this.startDate = date;
  }

  /** The last day is one of them. */
  @action.bound setEndDate(date: Date) {
    this.endDate = dayjs(date).endOf('day').toDate();
  }

  /** Both days, or nothing after the user was told which one is missing. */
  protected chosenDays(): [Date, Date] | undefined {
    const { startDate, endDate } = this;
    if (startDate && endDate) return [startDate, endDate];
    alertText(startDate ? '请选择结束时间' : '请选择起始时间');
    return undefined;
  }
}
