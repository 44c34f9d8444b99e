import { StudentPickStore } from '../../../crm/students/StudentPickStore';
import { pageOf } from '../../../services/http/pageReply';
import { ScoreApi } from './api';

export class ScoreSelectStuStore extends StudentPickStore {
  protected readonly toast = '加载中...';
  /** They all come in one reply. */
  protected readonly pageSize = Number.MAX_SAFE_INTEGER;

  protected readonly fetch = async (params: { name: string }) => pageOf({ data: await ScoreApi.getTeacherGroup(params) });

  protected request(): { name: string } {
    return { name: this.searchString };
  }
}
