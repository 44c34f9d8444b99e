import { ExamQuestionStatus, ExamResultType } from '../../../app/services/tasks/Exam';
import { type Paper, type PaperQuestion, papers } from '../../school/tasks/papers';
import type { Attempt, GrowEvent } from '../../school/tasks/records';

const { Correct, Half, Error: Wrong } = ExamQuestionStatus;

/** Part of the right options and no wrong one is half an answer. */
function judge({ id, options }: PaperQuestion, { answers }: Attempt) {
  const chosen = answers.get(id) ?? [];
  const right = options.filter(({ isRight }) => isRight).map((option) => option.id);
  if (!chosen.length || chosen.some((option) => !right.includes(option))) return Wrong;
  return chosen.length === right.length ? Correct : Half;
}

const SHARE = { [Correct]: 1, [Half]: 0.5, [Wrong]: 0 };

export const totalOf = ({ questions }: Paper) => questions.reduce((sum, { score }) => sum + score, 0);

export const paperOf = ({ paperId }: GrowEvent) => papers[paperId!];

export function mark(paper: Paper, attempt: Attempt) {
  const statuses = paper.questions.map((question) => judge(question, attempt));
  const score = paper.questions.reduce((sum, question, index) => sum + question.score * SHARE[statuses[index]], 0);
  return {
    score,
    totalScore: totalOf(paper),
    completeStatus: score >= paper.passingScore ? ExamResultType.Pass : ExamResultType.Failed,
    statuses,
  };
}
