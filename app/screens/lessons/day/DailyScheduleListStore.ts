import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { weekdayOf } from '../../../services/timetables/weeks';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { ListStore } from '../../../ui/paging';
import { beginLesson, chargeLesson, endLesson } from '../shared/lessonFlows';

/** The lessons of one day. They all come at once. */
export class DailyScheduleListStore extends ListStore<CourseRecord> {
  @observable.ref accessor selectedDate: Date;
  protected readonly fetch = () => CourseApi.getAttendClassList(this.selectedDate);
  protected readonly pageSize = Infinity;
  protected readonly idOf = ({ scheduleId }: CourseRecord) => scheduleId;
  protected readonly toast = null;

  constructor(date?: dayjs.ConfigType) {
    super();
    this.selectedDate = dayjs(date).toDate();
  }

  protected request(): object {
    return {};
  }

  @computed get showDateString() {
    return `${dayjs(this.selectedDate).format('MM月DD日')} ${weekdayOf(this.selectedDate)}`;
  }

  /** Removes the old lessons at once: somebody could take one for a lesson of the new day. */
  @action.bound setSelectedDate(date: Date) {
    this.selectedDate = date;
    this.dropRows();
    return this.initIterator();
  }

  turn = (days: number) => this.setSelectedDate(dayjs(this.selectedDate).add(days, 'day').toDate());

  /** A list that stays open over the night goes on to the new day, unless another day than the last one was chosen. */
  followDay = (lastDay: string) => {
    if (dayjs(this.selectedDate).isSame(lastDay, 'day')) void this.setSelectedDate(dayjs().toDate());
    void this.getExceptionValid();
  };

  /** Asks teachers to settle yesterday's lessons first, unless they have opened another screen meanwhile. */
  getExceptionValid = async () => {
    const { isInFront } = screenInFront();
    const isLeft = await CourseApi.getExceptionValid().catch(() => false);
    if (!isLeft || !isInFront()) return;
    ModalAlert({
      title: '请处理昨日异常状态的课程！',
      content: '若超过今日24:00仍未处理，系统将自动判定为超时未消课程。',
      cancelStr: '暂不处理',
      confirmStr: '立即处理',
      onPress: () => void this.setSelectedDate(dayjs().subtract(1, 'day').toDate()),
    });
  };

  onBottomAction = (row: CourseRecord) => {
    const { scheduleId, studentGroupId, status } = row;
    if (status === CourseStatus.ScheduledClass) navigate('AttendClassLeaveScreen', { scheduleId, studentGroupId });
    if (status === CourseStatus.WaitClass) return this.beginClass(row);
    if (status === CourseStatus.AttendingClass) endLesson({ lesson: row, load: this.renew });
    if (status === CourseStatus.WaitEndClass) return this.beginConsume(row);
    if (status === CourseStatus.Abnormal)
      navigate('ExceptionSpecificationScreen', { scheduleId, selectedDate: new Date(this.selectedDate), data: row });
  };

  beginClass = (lesson: CourseRecord) => beginLesson({ lesson, load: this.renew });

  beginConsume = (lesson: CourseRecord) => chargeLesson({ lesson, load: this.renew });
}
