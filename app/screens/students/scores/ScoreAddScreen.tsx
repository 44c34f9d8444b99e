import { required } from '../../../forms';
import type { FormValues } from '../../../forms/FormObject';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { openAbove } from '../../../navigation/NavigationService';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { ScoreApi } from './api';
import { ScoreForm } from './ScoreForm';
import { ScoreFormStore } from './ScoreFormStore';
import { ScoreStudentField } from './ScoreStudentField';

export class ScoreAddStore extends ScoreFormStore {
  readonly event = 'ScoreListShouldRefresh';
  protected readonly calls = { ...ScoreApi, editScore: ScoreApi.eidtScore };

  protected studentOf({ studentInfo }: FormValues) {
    const { id, name, sn } = studentInfo as StudentRecord;
    return { studentId: id, studentName: name, studentSn: sn };
  }

  protected look = () => openAbove('ScoreListScreen');
}

const studentRules = required('请选择学员');

export class ScoreAddScreen extends BaseScreen {
  store = new ScoreAddStore();

  render() {
    return (
      <ScoreForm store={this.store}>
        <ScoreStudentField id="studentInfo" label="学员" placeholder="请选择" required showError rules={studentRules} />
      </ScoreForm>
    );
  }
}
