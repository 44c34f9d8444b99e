import { ListStore } from '../../../../ui/paging';
import type { StudentScore } from '../ScoreRecord';
import { MyStudentScoreApi, type StudentScoreFilter, type StudentScoreRequest } from './api';

/** The tab with a student's scores one below the other. */
export class StuScoreListStore extends ListStore<StudentScore, StudentScoreFilter> {
  protected readonly fetch = MyStudentScoreApi.getScoreList;
  protected readonly toast = '加载中...';

  constructor(private readonly studentId: string) {
    super();
  }

  protected request(): StudentScoreRequest {
    return { studentId: this.studentId, examName: this.searchString, operator: this.searchString, ...this.params };
  }

  endSearch = () => {
    if (this.searchString) this.onSubmit('');
  };
}
