import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { alertText } from '../../../ui/dialogs/tryOrAlert';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { durationText } from '../shared/durationText';
import { requireStateOrLeave } from '../shared/requireState';

export interface ExplainedLesson {
  scheduleId: string;
  /** A time on the day of the lesson. */
  selectedDate: Date;
  data: Pick<CourseRecord, 'scheduleId' | 'studentGroupId' | 'startTime' | 'endTime' | 'actualStartTime' | 'actualEndTime'>;
}

const GREY = { color: '#6c6c6c', fontSize: 16 };
const BLUE = { color: '#17aaFF', fontSize: 16 };

const timeOf = (time?: string) => (time ? dayjs(time).toDate() : undefined);

/** Why a lesson was not settled on its day, and whether it is charged. */
export class ExceptionSpecificationStore implements FormPageStore {
  @observable accessor hadClassFlag = 1;
  @observable.ref accessor startTime: Date | undefined;
  @observable.ref accessor endTime: Date | undefined;
  /** 1 charges the lesson; unanswered means no. */
  @observable accessor switchFlag: number | undefined;
  /** 1 is the teacher's reason, 2 the student's. */
  @observable accessor reason: number | undefined;
  @observable accessor reasonText = '';
  /** The start for which the lesson was planned. The wheels open there. */
  readonly plannedStart: Date | undefined;
  private readonly plannedEnd: Date | undefined;
  private isTouched = false;

  constructor(private readonly lesson: ExplainedLesson) {
    this.startTime = timeOf(lesson.data.actualStartTime);
    this.endTime = timeOf(lesson.data.actualEndTime);
    const day = dayjs(lesson.selectedDate).format('YYYY-MM-DD');
    const onDay = (time?: string) => (time ? dayjs(`${day} ${time}`).toDate() : undefined);
    this.plannedStart = onDay(lesson.data.startTime);
    this.plannedEnd = onDay(lesson.data.endTime);
  }

  /** The planned end, unless the lesson began after it. */
  get likelyEnd() {
    const { plannedEnd, startTime } = this;
    return plannedEnd && (!startTime || plannedEnd > startTime) ? plannedEnd : startTime;
  }

  get day() {
    const day = dayjs(this.lesson.selectedDate);
    return { start: day.startOf('day').toDate(), end: day.endOf('day').toDate() };
  }

  @computed get classTime() {
    const { startTime, endTime } = this;
    return startTime && endTime ? durationText(startTime, endTime, true) : '系统自动计算';
  }

  hasInput = () => this.isTouched;

  @action private change(values: Partial<ExceptionSpecificationStore>) {
    this.isTouched = true;
    Object.assign(this, values);
  }

  onHadClassFlag = (hadClassFlag: number) => this.change({ hadClassFlag });
  setStartTime = (startTime: Date) => this.change({ startTime });
  setEndTime = (endTime: Date) => this.change({ endTime });
  onChangeSwitch = (switchFlag: number) => this.change({ switchFlag });
  onChangeReason = (reason: number) => this.change({ reason });
  onChangeText = (reasonText: string) => this.change({ reasonText });

  private get missing() {
    if (this.hadClassFlag === 1 && !this.startTime) return '请选择实际上课时间';
    if (this.hadClassFlag === 1 && !this.endTime) return '请选择实际下课时间';
    if (!this.reason) return '请选择异常原因';
    return this.reasonText ? undefined : '请输入具体原因，不超过100个字';
  }

  submit = () => {
    const { missing } = this;
    if (missing) return alertText(missing);
    const isCharged = this.switchFlag === 1;
    // The button that sends is the first one, which Android's back key would press.
    ModalAlert({
      content: isCharged ? '确定消课吗？\n消课后将扣减该次课对应课时' : '真的不消课了吗？',
      cancelStr: isCharged ? '消课' : '不消课',
      cancelStyle: BLUE,
      cancelOnPress: () => void this.requestSubmit(),
      confirmStr: '取消',
      confirmStyle: GREY,
      onBackKey: () => {},
    });
  };

  requestSubmit = () => {
    const { scheduleId, data } = this.lesson;
    const explanation = {
      scheduleId,
      reason: regSpaceWrap(this.reasonText),
      work: this.hadClassFlag,
      reasonType: this.reason!,
      consume: this.switchFlag === 1 ? 1 : 0,
      ...(this.hadClassFlag === 1 && { actualStartTime: this.startTime, actualEndTime: this.endTime }),
    };
    return sendAndClose({
      working: '提交异常说明...',
      async send(form) {
        await requireStateOrLeave(form, data, CourseStatus.Abnormal);
        await CourseApi.exceptionConsume(explanation);
      },
      close: ({ endAt }) => endAt('DailyScheduleListScreen'),
    });
  };
}
