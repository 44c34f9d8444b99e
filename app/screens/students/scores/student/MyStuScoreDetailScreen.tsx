import { BaseScreen } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import { type ScoreBook, ScoreDetailStore } from '../ScoreDetailStore';
import { ScoreDetailView } from '../ScoreDetailView';
import type { ScoreRecord } from '../ScoreRecord';
import { MyStudentScoreApi } from './api';

const studentBook: ScoreBook = {
  getScoreDetail: MyStudentScoreApi.getScoreDetail,
  deleteScore: MyStudentScoreApi.deleteScore,
  event: 'MyStuScoreListRefresh',
  loadingText: '请求中...',
  question: '确定删除此成绩吗？',
  absentScore: '0',
};

const edit = (score: ScoreRecord) =>
  navigate('MyStuScoreAddScreen', {
    name: score.studentName,
    sn: score.studentSn,
    scoreDetailData: score,
  });

export class MyStuScoreDetailScreen extends BaseScreen<{ id: string }> {
  store = new ScoreDetailStore(this.params.id, studentBook);

  render() {
    return <ScoreDetailView store={this.store} onEdit={edit} />;
  }
}
