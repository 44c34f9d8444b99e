import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { ScoreApi } from './api';
import { type ScoreBook, ScoreDetailStore } from './ScoreDetailStore';
import { ScoreDetailView } from './ScoreDetailView';
import type { ScoreRecord } from './ScoreRecord';

const classBook: ScoreBook = {
  getScoreDetail: ScoreApi.getScoreDetail,
  deleteScore: ScoreApi.delScore,
  event: 'ScoreListShouldRefresh',
  loadingText: '加载数据中...',
  question: '确定删除此成绩么',
  absentScore: '暂无',
};

export class ScoreDetailScreen extends BaseScreen<{ id: string }> {
  store = new ScoreDetailStore(this.params.id, classBook);

  edit = (score: ScoreRecord) =>
    navigate('ScoreEditScreen', {
      studentParams: { id: score.studentId, name: score.studentName, sn: score.studentSn },
      scoreDetailData: score,
    });

  render() {
    return <ScoreDetailView store={this.store} onEdit={this.edit} />;
  }
}
