import type { FormValues } from '../../../forms/FormObject';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { addingOnce } from './addingOnce';
import { type ScorableStudent, ScoreApi } from './api';
import { ScoreForm } from './ScoreForm';
import { ScoreFormStore } from './ScoreFormStore';
import type { ScoreEntry } from './ScoreRecord';
import { ScoreStudentField } from './ScoreStudentField';

const MOST_OF_STUDENT = 100;

export class ScoreAddStore extends ScoreFormStore {
  readonly event = 'ScoreListShouldRefresh';
  private readonly add = addingOnce(
    ({ studentName }) => ScoreApi.getScoreList({ studentName, createdType: 1 }, 1, MOST_OF_STUDENT),
    (score) => ScoreApi.addScore(score),
  );

  protected save(entry: ScoreEntry, { studentInfo }: FormValues) {
    const { id, name, sn } = studentInfo as ScorableStudent;
    return this.add({ ...entry, studentId: id, studentName: name, studentSn: sn });
  }
}

const studentRules = [{ required: true, message: '请选择学员' }];

export class ScoreAddScreen extends BaseScreen {
  store = new ScoreAddStore();

  componentDidMount() {
    void this.store.loadAdder();
  }

  render() {
    return (
      <ScoreForm store={this.store}>
        <ScoreStudentField id="studentInfo" label="学员" placeholder="请选择" required showError rules={studentRules} />
      </ScoreForm>
    );
  }
}
