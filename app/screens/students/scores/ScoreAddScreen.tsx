import type { FormValues } from '../../../forms/FormObject';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { screenOf } from '../../../navigation/NavigationService';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { addingOnce } from './addingOnce';
import { ScoreApi } from './api';
import { ScoreForm } from './ScoreForm';
import { ScoreFormStore } from './ScoreFormStore';
import type { ScoreEntry } from './ScoreRecord';
import { ScoreStudentField } from './ScoreStudentField';

const MOST_OF_STUDENT = 100;

export class ScoreAddStore extends ScoreFormStore {
  readonly event = 'ScoreListShouldRefresh';
  private readonly adding = addingOnce({
    add: ScoreApi.addScore,
    edit: ScoreApi.eidtScore,
    list: ({ studentName }) => ScoreApi.getScoreList({ studentName, createdType: 1 }, 1, MOST_OF_STUDENT),
  });

  protected save(entry: ScoreEntry, { studentInfo }: FormValues, { replaceBy }: ReturnType<typeof screenOf>) {
    const { id, name, sn } = studentInfo as StudentRecord;
    const score = { ...entry, studentId: id, studentName: name, studentSn: sn };
    return this.adding.send(score, (made) => replaceBy('ScoreDetailScreen', { id: made.id }));
  }
}

const studentRules = [{ required: true, message: '请选择学员' }];

export class ScoreAddScreen extends BaseScreen {
  store = new ScoreAddStore();

  componentDidMount() {
    void this.store.adder.load();
  }

  render() {
    return (
      <ScoreForm store={this.store}>
        <ScoreStudentField id="studentInfo" label="学员" placeholder="请选择" required showError rules={studentRules} />
      </ScoreForm>
    );
  }
}
