import type { PageReply } from '../../../services/pageReply';
import { SentOnce, sentOncePer } from '../../../services/SentOnce';
import type { ListedScore, ScoredStudent, ScoreEntry } from './ScoreRecord';

type NewScore = ScoreEntry & ScoredStudent;

type Exam = Pick<NewScore, 'studentId' | 'studentName' | 'examName'>;

/** Adds scores. If a reply gets lost, the score is looked for among those that `find` gives, before it can be sent again. */
export function addingOnce(find: (exam: Exam) => Promise<PageReply<ListedScore>>, add: (score: NewScore) => Promise<unknown>) {
  const sendingOf = sentOncePer(
    (exam: Exam) =>
      new SentOnce<ListedScore, unknown>(
        async () => (await find(exam)).data.filter(({ studentId, examName }) => studentId === exam.studentId && examName === exam.examName),
        () => undefined,
      ),
  );
  return (score: NewScore) => {
    const { studentId, studentName, examName } = score;
    return sendingOf({ studentId, studentName, examName }).send(() => add(score));
  };
}
