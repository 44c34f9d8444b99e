import type { PageReply } from '../../../services/http/pageReply';
import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { isOwnName } from '../../../services/session/userInfo';
import type { ScoredStudent, ScoreEntry, StudentScore } from './ScoreRecord';

type NewScore = ScoreEntry & ScoredStudent;

interface ScoreBook {
  add: (score: NewScore) => Promise<unknown>;
  edit: (score: ScoreEntry & { id: string }) => Promise<unknown>;
  /** The newest scores of the student. */
  list: (score: NewScore) => Promise<PageReply<StudentScore>>;
}

/** Adds scores to a book, each once. A score that was added to the wrong student has to be deleted there. */
export const addingOnce = ({ add, edit, list }: ScoreBook) =>
  new SentOnce({
    submit: add,
    list: async (score: NewScore) => (await list(score)).data,
    isSame: (made, { examName, subject, totalScore, score }) =>
      isOwnName(made.operator?.name) && says(made, { examName, subject, totalScore, score }),
    change: ({ id }, { studentId, studentName: _, studentSn: __, ...entry }, first) =>
      studentId === first.studentId ? edit({ ...entry, id }) : undefined,
  });
