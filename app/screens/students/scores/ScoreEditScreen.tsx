import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ScoreAddStore } from './ScoreAddScreen';
import { ScoreForm } from './ScoreForm';
import type { ScoreRecord } from './ScoreRecord';

interface ScoreEditParams {
  studentParams: { id: string; name: string; sn: string };
  scoreDetailData: ScoreRecord;
}

export class ScoreEditScreen extends BaseScreen<ScoreEditParams> {
  store = new ScoreAddStore(this.params.scoreDetailData);

  render() {
    const { name, sn } = this.params.studentParams;
    return (
      <ScoreForm store={this.store} rankingLength={4} rankingMessage="请输入正确的名次">
        <ShownRow label="学员姓名" text={name} />
        <ShownRow label="学员编号" text={sn} />
      </ScoreForm>
    );
  }
}
