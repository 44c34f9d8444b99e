import { isAxiosError } from 'axios';
import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { type Refusal, ResponseErrorCode, ToldAlready } from '../../../services/http/refusal';
import type { SlotGroup } from '../../../services/timetables/WeekRecord';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { tryOrAlert } from '../../../ui/dialogs/tryOrAlert';
import { RecordStore } from '../../../ui/loading/RecordStore';
import type { ScheduleCell } from '../week/mergeWeek';
import { ScheduleViewStore } from '../week/ScheduleViewStore';
import { type ClassGroupRecord, type ScheduleDetailRecord, TimetableScheduleApi } from './api';

type Screen = ReturnType<typeof screenInFront>;

/** Says why a group cannot be planned any more, and then closes its screen. */
function leaveWhenRead(error: unknown, { isInFront, goBack }: Screen): never {
  const refusal = isAxiosError<Refusal>(error) ? error.response?.data : undefined;
  if (refusal?.code !== ResponseErrorCode.PAGE_HANDLE) throw error;
  if (isInFront()) ModalAlert({ type: ModalType.onlyOne, content: refusal.message, onPress: goBack });
  throw new ToldAlready();
}

/** The weeks of a class group's teachers, in which its lessons are planned. */
export class ClassGroupTimetableStore {
  /** Place of the teacher whose week is shown. */
  @observable accessor sortIndex = 0;
  @observable.ref accessor scheduleDetailShowData: ScheduleDetailRecord | undefined;
  @observable accessor showDropMenuFlag = false;
  @observable accessor showClassDetailFlag = false;
  readonly week = new ScheduleViewStore((date) => TimetableScheduleApi.getTeacherSchedule(date, this.teacher.id));
  private readonly detail = new RecordStore(null, (screen: Screen) =>
    TimetableScheduleApi.getClassDetail(this.group.id).catch((error) => leaveWhenRead(error, screen)),
  );

  constructor(readonly group: ClassGroupRecord) {}

  get teachers() {
    return this.group.teachers ?? [];
  }

  get teacher() {
    return this.teachers[this.sortIndex];
  }

  /** Hours that can still be planned. */
  get hoursLeft() {
    return this.detail.data && (this.detail.data.residueEnableSchedulePeriod ?? 0);
  }

  /** Nobody waits for the hours that are left. */
  getScheduleData = (day?: Date) => {
    void this.detail.load(screenInFront());
    return this.week.load(day);
  };

  @action.bound toggleMenu() {
    this.showDropMenuFlag = !this.showDropMenuFlag;
  }

  @action.bound closeMenu() {
    this.showDropMenuFlag = false;
  }

  /** Removes the week of the other teacher at once: a slot that is free there may be taken here. */
  @action.bound chooseTeacher(index: number) {
    if (index === this.sortIndex) return;
    this.sortIndex = index;
    this.week.clear();
    void this.getScheduleData();
  }

  onClickSchedule = (cell: ScheduleCell) => void (cell.group ? this.requestScheduleDetail(cell.group) : this.requestScheduleClass(cell));

  private async requestScheduleDetail({ scheduleId }: SlotGroup) {
    const teacherId = this.teacher.id;
    await tryOrAlert(
      '获取课程详细信息',
      async () => this.openDetail({ ...(await TimetableScheduleApi.getScheduleDetail(scheduleId)), scheduleId, teacherId }),
      () => void this.getScheduleData(),
    );
  }

  @action private openDetail(detail: ScheduleDetailRecord) {
    this.scheduleDetailShowData = detail;
    this.showClassDetailFlag = true;
  }

  @action.bound closeDetail() {
    this.showClassDetailFlag = false;
  }

  /** The platform decides whether the slot may be taken. If its answer gets lost, the lesson may be there all the same. */
  private async requestScheduleClass({ date, sequence }: ScheduleCell) {
    const schedule = () => TimetableScheduleApi.scheduleClass(this.group.id, this.teacher.id, dayjs(date).toDate(), sequence);
    const outcome = await tryOrAlert(
      '排课中...',
      async () => {
        await schedule();
        await this.getScheduleData();
      },
      () => void this.getScheduleData(),
    );
    if (outcome === 'unanswered') await this.getScheduleData();
  }
}
