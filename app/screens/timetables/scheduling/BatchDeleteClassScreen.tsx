import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { FormPage, VkDate } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { DayRangeStore } from '../DayRangeStore';
import { type ScheduleDetailRecord, TimetableScheduleApi } from './api';
import { lessonTimes } from './ScheduleInfoSheet';

export class BatchDeleteStore extends DayRangeStore {
  private isUnanswered = false;

  constructor(private readonly schedule: ScheduleDetailRecord) {
    super();
  }

  protected get question() {
    return `此操作将会删除该班组在所选时间范围内所有${lessonTimes(this.schedule)}排课，是否继续?`;
  }

  protected async deleteBetween(days: [Date, Date], goBack: () => void) {
    const remove = () => TimetableScheduleApi.batchDeleteSchedule(this.schedule.scheduleId, ...days);
    // Without an answer the lessons may be gone. Then the platform says so at the next try, and nothing is left to do here.
    const outcome = await tryOrAlert('删除中...', remove, () => this.isUnanswered && goBack());
    this.isUnanswered ||= outcome === 'unanswered';
    emitAppEvent('RefreshScheduleData');
    if (outcome === 'done') goBack();
  }
}

const FURTHEST = 3;

/** Deletes the lessons of a class group in one slot over some weeks. */
@observer
export class BatchDeleteClassScreen extends BaseScreen<{ schedule: ScheduleDetailRecord }> {
  store = new BatchDeleteStore(this.params.schedule);
  today = dayjs().startOf('day');

  render() {
    const { store, today } = this;
    const latest = (start: dayjs.ConfigType) => dayjs(start).add(FURTHEST, 'year').endOf('year');
    return (
      <FormPage store={this.store} submitText="删除" isRed>
        <VkDate
          id="startDate"
          label="起始时间"
          placeholder="请选择"
          required
          minDate={today}
          maxDate={latest(today)}
          onChange={store.setStartDate}
        />
        <VkDate
          id="endDate"
          label="结束时间"
          placeholder="请选择"
          required
          minDate={store.startDate ?? today}
          maxDate={latest(store.startDate ?? today)}
          onChange={store.setEndDate}
        />
      </FormPage>
    );
  }
}
