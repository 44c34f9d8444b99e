import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { FormObject, type FormValues } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { uploadEach } from '../../../forms/uploadEach';
import type { PickedMedia } from '../../../native/pickMedia';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { InfoLibApi } from '../../../services/parents/InfoLibApi';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { ABSENT, isAbsent, type ScoredStudent, type ScoreEntry, type ScoreRecord, toPoints, toTenths } from './ScoreRecord';

const MOST_POINTS = 999;
const LAST_PLACE = 9999;
const MOST_PICTURES = 9;

/** Full marks or a score as a text. A record may lack either. */
const pointsOf = (tenths?: number) => (tenths == null ? '' : String(toPoints(tenths)));

/** How a score book reads and writes one of its scores. */
interface ScoreCalls {
  addScore: (score: ScoreEntry & ScoredStudent) => Promise<unknown>;
  editScore: (score: ScoreEntry & { id: string }) => Promise<unknown>;
  getScoreDetail: (id: string) => Promise<ScoreRecord>;
}

/** What a score form is filled with at first, its rules, and how it is saved. */
export abstract class ScoreFormStore implements FormPageStore {
  readonly form = new FormObject();
  readonly adder = new RecordStore(null, () => InfoLibApi.getUser(userInfo!.userId));
  @observable accessor missing: 0 | 1;
  /** The score that the form started with. It comes back when the user unticks that the student was absent. */
  score: string;
  readonly initial: Partial<Record<keyof ScoreEntry, any>> = {};
  private isAsking = false;

  abstract readonly event: 'ScoreListShouldRefresh' | 'MyStuScoreListRefresh';
  protected abstract readonly calls: ScoreCalls;
  readonly savedText: string = '提交成功';
  readonly uploadText: string = '提交中';
  /** The score of an absent student stays in the form as 0. */
  readonly keepsScore: boolean = false;

  constructor(private readonly record?: ScoreRecord) {
    this.missing = record && isAbsent(record.score) ? 1 : 0;
    this.score = record && !this.missing ? pointsOf(record.score) : '';
    if (record)
      this.initial = {
        ...record,
        examDate: record.examDate && dayjs(record.examDate).toDate(),
        totalScore: pointsOf(record.totalScore),
        ranking: record.ranking || '',
        gradeRanking: record.gradeRanking || '',
        images: record.images?.slice(0, MOST_PICTURES),
      };
  }

  /** Whose score is added. */
  protected abstract studentOf(values: FormValues): ScoredStudent;

  /** Opens the scores of this book, above the form. The other book need not have them. */
  protected abstract look(student: ScoredStudent): void;

  /** The name of the person who enters the score. */
  get platformName() {
    return this.adder.data?.name;
  }

  onTotalChange = (total: string) => {
    if (this.isAsking) return;
    const before: string = this.form.getFieldValue('totalScore');
    const score = this.form.getFieldValue('score');
    if (score && !(this.missing && score === '0')) this.askToClear(before);
    else if (Number(total) > MOST_POINTS) this.form.correct('totalScore', String(MOST_POINTS));
    else if (Number(total) < 0) this.form.correct('totalScore', '1');
  };

  private askToClear(before: string) {
    this.isAsking = true;
    const answer = (id: string, value: string) => () => {
      this.isAsking = false;
      this.form.correct(id, value);
    };
    ModalAlert({
      title: '修改试卷总分后已填写的学员分数将清空，确定修改吗？',
      confirmStr: '确认',
      onPress: answer('score', ''),
      cancelOnPress: answer('totalScore', before),
    });
  }

  onScoreChange = (score: string) => {
    const fitting = this.fit(score);
    if (fitting !== score) this.form.correct('score', fitting);
  };

  /** The full marks have to be entered first, and no score may be higher. */
  private fit(score: string) {
    let isTotalWrong = false;
    this.form.validateFields(['totalScore'], (errors) => (isTotalWrong = !!errors));
    if (isTotalWrong) return '';
    const total: string = this.form.getFieldValue('totalScore');
    if (Number(score) > Number(total)) return total;
    return Number(score) < 0 ? '1' : score;
  }

  @action.bound onMissingChange(missing: 0 | 1) {
    if (missing === this.missing) return;
    if (this.keepsScore) this.form.correct('score', '0');
    else if (missing) this.score = this.form.getFieldValue('score') ?? '';
    else if (this.score) this.score = this.fit(this.score);
    this.missing = missing;
  }

  onPlaceChange = (id: 'ranking' | 'gradeRanking') => (place: string) => {
    if (Number(place) > LAST_PLACE) this.form.correct(id, String(LAST_PLACE));
  };

  upload = (pictures: PickedMedia[]) => uploadEach(pictures, this.uploadText);

  protected tenths = toTenths;

  private entryOf({ examName, subject, examDate, scoreFrom, totalScore, score, ranking, gradeRanking, ...rest }: FormValues): ScoreEntry {
    return {
      examName,
      subject,
      examDate,
      scoreFrom,
      totalScore: this.tenths(totalScore),
      score: this.missing ? ABSENT : this.tenths(score),
      ranking,
      gradeRanking,
      comment: regSpaceWrap(rest.comment),
      images: (rest.images ?? []).slice(0, MOST_PICTURES),
    };
  }

  /** What a colleague has corrected meanwhile stays, unless this user has changed it, too. Score and full marks fit each other. */
  private async correct(entry: ScoreEntry, record: ScoreRecord) {
    // The platform leaves out the 0 of a score from the institution itself.
    const now = { scoreFrom: 0, ...(await this.calls.getScoreDetail(record.id)) };
    const changed = Object.keys(this.form.getChangedValues());
    if (entry.score !== record.score || entry.totalScore !== record.totalScore) changed.push('score', 'totalScore');
    const kept = Object.keys(entry).filter((key) => !changed.includes(key)) as (keyof ScoreEntry)[];
    const images = repeatChanges(record.images ?? [], entry.images ?? [], now.images ?? []).slice(0, MOST_PICTURES);
    await this.calls.editScore({ ...entry, ...Object.fromEntries(kept.map((key) => [key, now[key]])), images, id: record.id });
  }

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const { record } = this;
    const entry = this.entryOf(values);
    const student = record ?? this.studentOf(values);
    await sendAndClose({
      working: '提交中...',
      send: () => (record ? this.correct(entry, record) : this.calls.addScore({ ...entry, ...student })),
      once: record ? undefined : { subject: `${this.event} ${student.studentId}`, look: () => this.look(student) },
      done: this.savedText,
      tell: () => emitAppEvent(this.event),
    });
  };
}
