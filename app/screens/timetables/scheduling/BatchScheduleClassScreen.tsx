import dayjs from 'dayjs';
import { FormPage, VkSelect } from '../../../forms';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenInFront } from '../../../navigation/NavigationService';
import { SentOnce } from '../../../services/http/SentOnce';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { weekStart } from '../../../services/timetables/weeks';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { frequencies, required } from '../repetition';
import { type LessonSlot, type ScheduleDetailRecord, TimetableScheduleApi } from './api';
import { PreScheduleWeeksField } from './PreScheduleWeeksField';

interface Repetition {
  weekTotal: string;
  /** "1" leaves every other week out. */
  weekStatus: string;
}

/** The lesson that the first repetition puts into the timetable, if it is there. */
async function firstRepeated({ teacherId, groupId, date, sequence }: LessonSlot, { weekStatus }: Repetition) {
  const day = dayjs(date).add(weekStatus === '1' ? 2 : 1, 'week');
  const week = (await TimetableScheduleApi.getTeacherSchedule(weekStart(day), teacherId)) ?? [];
  const slots = week.find((one) => dayjs(one.date).isSame(day, 'day'))?.info ?? [];
  return slots.flatMap(({ sequence: place, group }) => (place === sequence && group?.id === groupId ? [{ id: group.scheduleId }] : []));
}

type RepeatedLesson = Pick<ScheduleDetailRecord, 'scheduleId' | 'slot'>;

export class BatchScheduleStore implements FormPageStore {
  readonly form = new FormObject();
  readonly weekData = Array.from({ length: 25 }, (_, index) => ({ label: `${index + 1}周`, value: String(index + 1) }));

  private readonly repeating: SentOnce<Repetition, { id: string }>;

  constructor({ scheduleId, slot }: RepeatedLesson) {
    this.repeating = new SentOnce({
      submit: ({ weekTotal, weekStatus }) => TimetableScheduleApi.batchSchedule(scheduleId, weekTotal, weekStatus),
      list: async (repetition) => (slot ? firstRepeated(slot, repetition) : []),
      isSame: () => true,
    });
  }

  submit = async () => {
    const { goBack } = screenInFront();
    const values = await this.form.validateFields();
    if (!values) return;
    // The first week is the one that already has the lesson, so a single week means that nothing is repeated.
    if (values.week === '1') return goBack();
    const repetition = { weekTotal: values.week, weekStatus: values.frequency[0] };
    const outcome = await tryOrAlert('排课中...', () => this.repeating.send(repetition, goBack));
    // Without an answer the lessons may be there.
    if (outcome !== 'refused') emitAppEvent('RefreshScheduleData');
    if (outcome === 'done') goBack();
  };
}

/** Repeats a lesson in the weeks that follow. */
export class BatchScheduleClassScreen extends BaseScreen<RepeatedLesson> {
  store = new BatchScheduleStore(this.params);

  render() {
    const { store } = this;
    return (
      <FormPage store={this.store} submitText="保存">
        <PreScheduleWeeksField id="week" options={store.weekData} rules={required('预排周数不能为空')} />
        <VkSelect id="frequency" label="上课频率" placeholder="请选择" options={frequencies} rules={required('上课频率不能为空')} />
      </FormPage>
    );
  }
}
