import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { ScoreApi } from './api';
import { ScoreForm } from './ScoreForm';
import { ScoreFormStore } from './ScoreFormStore';
import type { ScoreEntry, ScoreRecord } from './ScoreRecord';

export interface ScoreEditParams {
  studentParams: { id: string; name: string; sn: string };
  scoreDetailData: ScoreRecord;
}

class ScoreEditStore extends ScoreFormStore {
  readonly event = 'ScoreListShouldRefresh';

  constructor(private readonly record: ScoreRecord) {
    super(record);
  }

  override get platformName() {
    return userInfo!.name;
  }

  protected save = (entry: ScoreEntry) => ScoreApi.eidtScore({ ...entry, id: this.record.id });
}

export class ScoreEditScreen extends BaseScreen<ScoreEditParams> {
  store = new ScoreEditStore(this.params.scoreDetailData);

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
