import type { LessonStudentsRequest } from '../../../services/timetables/CourseApi';
import type { LessonStudent } from '../../../services/timetables/CourseRecord';
import { type FetchPage, ListStore } from '../../../ui/paging';
import { ColorPool } from '../week/colors';

/** The students of one lesson. Each grade has its colour. */
export class LessonStudentsStore extends ListStore<LessonStudent> {
  readonly gradeColors = new ColorPool();

  constructor(
    protected readonly fetch: FetchPage<LessonStudent, LessonStudentsRequest>,
    private readonly lesson: LessonStudentsRequest,
  ) {
    super();
  }

  protected request(): LessonStudentsRequest {
    return { ...this.lesson, name: this.searchString };
  }
}
