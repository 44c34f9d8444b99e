import { ShownRow } from '../../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { openAbove } from '../../../../navigation/NavigationService';
import { ScoreForm } from '../ScoreForm';
import { ScoreFormStore } from '../ScoreFormStore';
import { type ScoredStudent, type ScoreRecord, toTenths } from '../ScoreRecord';
import { MyStudentScoreApi } from './api';

interface StudentScoreParams {
  /** The student's id, for a new score. */
  id?: string;
  name: string;
  sn: string;
  /** The score that is changed. */
  scoreDetailData?: ScoreRecord;
}

class StudentScoreStore extends ScoreFormStore {
  readonly event = 'MyStuScoreListRefresh';
  readonly uploadText = '上传中';
  readonly keepsScore = true;
  protected readonly calls = MyStudentScoreApi;
  readonly savedText: string;
  protected tenths = (points: string) => Math.round(toTenths(points));

  constructor(
    private readonly student: ScoredStudent,
    record?: ScoreRecord,
  ) {
    super(record);
    this.savedText = record ? '修改成功' : '提交成功';
  }

  protected studentOf = () => this.student;

  protected look = ({ studentId: id, studentName: name, studentSn: sn }: ScoredStudent) =>
    openAbove('MyStuScoreListScreen', { id, name, sn });
}

/** A new score of a student, or one that is changed. */
export class MyStuScoreAddScreen extends BaseScreen<StudentScoreParams> {
  student = { studentId: this.params.id ?? '', studentName: this.params.name, studentSn: this.params.sn };
  store = new StudentScoreStore(this.student, this.params.scoreDetailData);

  render() {
    return (
      <ScoreForm store={this.store}>
        <ShownRow label="学员" text={this.student.studentName} />
        <ShownRow label="学员编号" text={this.student.studentSn} />
      </ScoreForm>
    );
  }
}
