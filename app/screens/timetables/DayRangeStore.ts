import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import type { FormPageStore } from '../../forms/FormPage';
import { screenInFront } from '../../navigation/NavigationService';
import { ModalAlert } from '../../ui/dialogs/ModalAlert';
import { alertText } from '../../ui/dialogs/tryOrAlert';

/** The days between which something is deleted. Each day limits the choice of the other. */
export abstract class DayRangeStore implements FormPageStore {
  @observable.ref accessor startDate: Date | undefined;
  @observable.ref accessor endDate: Date | undefined;

  /** The user is asked before anything is deleted. */
  protected abstract readonly question: string;
  protected abstract deleteBetween(days: [Date, Date], goBack: () => void): Promise<void>;

  @action.bound setStartDate(date: Date) {
    this.startDate = date;
  }

  /** The last day is one of them. */
  @action.bound setEndDate(date: Date) {
    this.endDate = dayjs(date).endOf('day').toDate();
  }

  submit = () => {
    const { startDate, endDate, question } = this;
    if (!startDate || !endDate) return alertText(startDate ? '请选择结束时间' : '请选择起始时间');
    const { goBack } = screenInFront();
    return ModalAlert({ content: question, onPress: () => void this.deleteBetween([startDate, endDate], goBack) });
  };
}
