import { isAxiosError } from 'axios';
import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import type { Refusal } from '../../../services/http/refusal';
import { movedOn } from '../../../services/notices/movedOn';
import { notice } from '../../../services/notices/notice';
import { CourseApi, type LessonStudentsRequest } from '../../../services/timetables/CourseApi';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { courseStatusLabels } from '../../../services/timetables/CourseStatus';
import { type RollCall, type RollCallRow, SignInStatus } from '../../../services/timetables/RollCall';
import { newestOnly } from '../../../services/utils/newestOnly';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { alertText } from '../../../ui/dialogs/tryOrAlert';
import { attempt } from '../../../ui/loading/attempt';
import { ListStore, Selection } from '../../../ui/paging';
import { isEditable } from './signInStatus';

export interface CalledStudent extends RollCallRow {
  id: string;
}

const SHOWN = 3;

/** A whole class would not fit into a message. */
function namesOf(rows: CalledStudent[]) {
  const names = rows.slice(0, SHOWN).map(({ studentName }) => studentName);
  return names.join('、') + (rows.length > SHOWN ? `等${rows.length}人` : '');
}

/** The children of a lesson, who all come at once. */
export class ClassStudentDetailStore extends ListStore<CalledStudent> {
  /** What the last reply told of the lesson. */
  @observable.ref accessor lesson: Omit<RollCall, 'listData'> | undefined;
  readonly selection = new Selection<CalledStudent>();
  private readonly begin = newestOnly();
  protected readonly pageSize = Infinity;
  protected readonly toast = '';

  constructor(readonly classData: Pick<CourseRecord, 'scheduleId' | 'studentGroupId'>) {
    super();
  }

  protected request(): LessonStudentsRequest {
    const { scheduleId, studentGroupId } = this.classData;
    return { scheduleId, studentGroupId, name: this.searchString };
  }

  protected readonly fetch = async (request: LessonStudentsRequest) => {
    const isNewest = this.begin();
    try {
      const { listData, ...lesson } = await CourseApi.getStudentGroup(request);
      if (isNewest()) this.setLesson(lesson);
      const data = listData.map((row) => ({ ...row, id: row.studentId }));
      return { total: data.length, data };
    } catch (error) {
      const message = isAxiosError<Refusal>(error) && error.response?.data?.message;
      if (message) alertText(message);
      throw error;
    }
  };

  @action private setLesson(lesson: Omit<RollCall, 'listData'>) {
    this.lesson = lesson;
  }

  @computed get isEditable() {
    return isEditable(this.lesson?.courseStatus);
  }

  /** Users come back from a child whose status they may have changed: they are told that the list loads, and do not take the old one for it. */
  @action.bound renewOnReturn() {
    return this.renew();
  }

  toggleAll = () => this.selection.toggleAll(this.pageData);

  /** Children who were marked as absent can come after all. They are named first: "全选" ticks them, too, and whoever is signed in pays. */
  onHandleSign = () => {
    const rows = this.selection.rows.map((ticked) => this.pageData.find(({ id }) => id === ticked.id) ?? ticked);
    if (!rows.length) return notice.text('请选择学员');
    const absent = rows.filter(({ signInStatus }) => signInStatus === SignInStatus.leave || signInStatus === SignInStatus.truancy);
    if (!absent.length) return this.signIn(rows);
    return ModalAlert({ content: `${namesOf(absent)}已请假或旷课，确定改为已签到吗？`, onPress: () => void this.signIn(rows) });
  };

  /** Leaves out those for whom a colleague has entered something since the user saw the list, such as leave. */
  private signIn = async (rows: CalledStudent[]) => {
    const { scheduleId, studentGroupId } = this.classData;
    const isSigned = await attempt('', async () => {
      const { courseStatus, listData } = await CourseApi.getStudentGroup({ scheduleId, studentGroupId });
      if (!isEditable(courseStatus)) movedOn('课程', courseStatusLabels[courseStatus]);
      const current = new Map(listData.map((row) => [row.studentId, row.signInStatus]));
      const missing = rows.filter(({ id }) => current.get(id) !== SignInStatus.signed);
      const changed = missing.filter(({ id, signInStatus }) => current.get(id) !== signInStatus);
      const studentIds = missing.filter((row) => !changed.includes(row)).map(({ id }) => id);
      if (studentIds.length) await CourseApi.handleSign({ studentIds, scheduleId, studentGroupId });
      if (changed.length) notice.text(`${namesOf(changed)}的出勤状态刚被修改，没有签到`);
    });
    if (isSigned) this.selection.clear();
    // Also after a failure: the lesson may be over, or only the reply was lost.
    await this.renew();
  };

  onCardListen = ({ periodCardBankId, studentId }: CalledStudent) =>
    navigate('StudentSignDetailScreen', {
      periodCardBankId,
      studentId,
      scheduleId: this.classData.scheduleId,
      studentGroupId: this.classData.studentGroupId,
      courseStatus: this.lesson?.courseStatus,
    });
}
