import { isAxiosError } from 'axios';
import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import type { Refusal } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { CourseApi, type LessonStudentsRequest } from '../../../services/timetables/CourseApi';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { type RollCall, type RollCallRow, SignInStatus } from '../../../services/timetables/RollCall';
import { newestOnly } from '../../../services/utils/newestOnly';
import { alertText } from '../../../ui/dialogs/tryOrAlert';
import { attempt } from '../../../ui/loading/attempt';
import { ListStore, Selection } from '../../../ui/paging';
import { isEditable } from './signInStatus';

export interface CalledStudent extends RollCallRow {
  id: string;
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
      const data = (listData ?? []).map((row) => ({ ...row, id: row.studentId }));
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

  toggleAll = () => this.selection.toggleAll(this.pageData);

  /**
   * Signs in the ticked children who were not called yet. A colleague may have entered leave for one of them since the list was loaded:
   * signed in, that child would pay for the lesson.
   */
  onHandleSign = async () => {
    const { rows } = this.selection;
    if (!rows.length) return notice.text('请选择学员');
    const { scheduleId, studentGroupId } = this.classData;
    const isSigned = await attempt('', async () => {
      const { listData } = await CourseApi.getStudentGroup({ scheduleId, studentGroupId });
      const studentIds = (listData ?? [])
        .filter(({ studentId, signInStatus }) => signInStatus === SignInStatus.notSign && rows.some(({ id }) => id === studentId))
        .map(({ studentId }) => studentId);
      if (studentIds.length) await CourseApi.handleSign({ studentIds, scheduleId, studentGroupId });
      else notice.text('所选学员都已点名，如需修改请进入学员详情');
    });
    if (isSigned) this.selection.clear();
    // Also after a failure: the lesson may be over, or only the reply was lost.
    await this.renew();
  };

  onCardListen = ({ periodCardBankId, studentId }: CalledStudent) =>
    navigate('StudentSignDetailScreen', {
      ...{ periodCardBankId, studentId },
      scheduleId: this.classData.scheduleId,
      courseStatus: this.lesson?.courseStatus,
    });
}
