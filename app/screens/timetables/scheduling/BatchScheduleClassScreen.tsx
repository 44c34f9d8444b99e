import { FormPage, required, VkSelect } from '../../../forms';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { frequencies, lookAtWeek } from '../repetition';
import { type ScheduleDetailRecord, TimetableScheduleApi } from './api';
import { PreScheduleWeeksField } from './PreScheduleWeeksField';

type RepeatedLesson = Pick<ScheduleDetailRecord, 'scheduleId' | 'teacherId' | 'date'>;

export class BatchScheduleStore implements FormPageStore {
  readonly form = new FormObject();
  readonly weekData = Array.from({ length: 25 }, (_, index) => ({ label: `${index + 1}周`, value: String(index + 1) }));

  constructor(private readonly lesson: RepeatedLesson) {}

  submit = async () => {
    const { goBack } = screenInFront();
    const values = await this.form.validateFields();
    if (!values) return;
    // The first week is the one that already has the lesson, so a single week means that nothing is repeated.
    if (values.week === '1') return goBack();
    const { scheduleId, teacherId, date } = this.lesson;
    const [frequency] = values.frequency;
    const repeat = () => TimetableScheduleApi.batchSchedule(scheduleId, values.week, frequency);
    const once = { subject: `repeated lesson ${scheduleId}`, look: () => lookAtWeek(date, 1 + Number(frequency), teacherId) };
    const outcome = await tryOrAlert('排课中...', repeat, undefined, once);
    // Without an answer the lessons may be there. After a refusal a colleague was quicker, and the week below is old.
    emitAppEvent('RefreshScheduleData');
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
