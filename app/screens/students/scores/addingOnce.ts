import type { PageReply } from '../../../services/pageReply';
import { SentOnce } from '../../../services/SentOnce';
import type { ListedScore, ScoredStudent, ScoreEntry } from './ScoreRecord';

type NewScore = ScoreEntry & ScoredStudent;

/** Adds scores. If a reply gets lost, the score is looked for among those that `find` gives, before it can be sent again. */
export function addingOnce(find: (score: NewScore) => Promise<PageReply<ListedScore>>, add: (score: NewScore) => Promise<unknown>) {
  let wanted: NewScore;
  const isWanted = ({ studentId, examName }: ListedScore) => studentId === wanted.studentId && examName === wanted.examName;
  const sending = new SentOnce<ListedScore, unknown>(
    async () => (await find(wanted)).data.filter(isWanted),
    () => undefined,
  );
  return (score: NewScore) => {
    wanted = score;
    return sending.send(() => add(score));
  };
}
