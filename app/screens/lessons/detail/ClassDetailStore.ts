import { computed } from 'mobx';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseDetail, CourseRecord } from '../../../services/timetables/CourseRecord';
import { weekdayOf } from '../../../services/timetables/weeks';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { durationText } from '../shared/durationText';
import { beginLesson, chargeLesson, endLesson } from '../shared/lessonFlows';

/** From the first slot to the end of the last one. */
export function lessonTime([first, ...others]: CourseDetail['scheduleInfo']['scheduleTimeInfo'] = []) {
  return first ? `${weekdayOf(first.date)} ${first.startTime}-${(others.at(-1) ?? first).endTime}` : '暂无';
}

export class ClassDetailStore extends RecordStore<CourseDetail> {
  constructor(
    readonly classData: CourseRecord,
    private readonly selectedDate: Date,
  ) {
    super('获取课程详情...', () => CourseApi.getClassDetail(classData.scheduleId, classData.studentGroupId));
  }

  @computed get classTime() {
    const { startTime, endTime } = this.data?.operateInfo ?? {};
    return durationText(startTime, endTime);
  }

  /** The list's record may be older than what this page has loaded. */
  @computed get status() {
    return this.data?.scheduleInfo.status ?? this.classData.status;
  }

  onAttendClass = () => beginLesson({ lesson: this.classData, load: this.load });

  onConsumeClass = () => chargeLesson({ lesson: this.classData, load: this.load });

  onFinishClass = () => endLesson({ lesson: this.classData, load: this.load });

  /** The parameters with which the screen that explains the lesson is opened. */
  get explained() {
    const { classData: data, selectedDate } = this;
    return { scheduleId: data.scheduleId, data, selectedDate };
  }
}
