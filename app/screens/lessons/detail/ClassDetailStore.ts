import dayjs from 'dayjs';
import { computed } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseDetail, CourseRecord } from '../../../services/timetables/CourseRecord';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { weekdayOf } from '../../../services/timetables/weeks';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { durationText } from '../shared/durationText';
import { beginLesson, chargeLesson, endLesson } from '../shared/lessonFlows';

/** From the first slot to the end of the last one. */
export function lessonTime([first, ...others]: CourseDetail['scheduleInfo']['scheduleTimeInfo'] = []) {
  return first ? `${weekdayOf(first.date)} ${first.startTime}-${(others.at(-1) ?? first).endTime}` : '暂无';
}

export class ClassDetailStore extends RecordStore<CourseDetail> {
  constructor(readonly classData: CourseRecord) {
    super('获取课程详情...', () => CourseApi.getClassDetail(classData.scheduleId, classData.studentGroupId));
  }

  @computed get classTime() {
    const { startTime, endTime } = this.data?.operateInfo ?? {};
    return durationText(startTime, endTime);
  }

  /** Opens the page anew once the lesson has begun: then nobody can ask for leave any more. */
  onAttendClass = async () => {
    const { replaceBy } = screenInFront();
    const { classData, load } = this;
    if (await beginLesson({ lesson: classData, load }))
      replaceBy('ClassDetailScreen', { classData: { ...classData, status: CourseStatus.WaitEndClass } });
  };

  onConsumeClass = () => chargeLesson({ lesson: this.classData, load: this.load });

  onFinishClass = () => endLesson({ lesson: this.classData, load: this.load });

  /** The parameters with which the screen that explains the lesson is opened. */
  get explained() {
    const { classData: data } = this;
    const day = this.data?.scheduleInfo.scheduleTimeInfo?.[0]?.date;
    return { scheduleId: data.scheduleId, data, selectedDate: dayjs(day).toDate() };
  }
}
