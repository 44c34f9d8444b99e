import { observer } from 'mobx-react';
import { type ExamQuestion, ExamQuestionType } from '../../../services/tasks/Exam';
import type { ExamStore } from './ExamStore';
import { CHOSEN, OptionRow, QuestionBox } from './QuestionBox';

/** A question to be answered. A tap draws it anew, and no other one. */
export const ExamQuestionView = observer(({ item, store }: { item: ExamQuestion; store: ExamStore }) => {
  const chosen = store.selected.get(item.id) ?? [];
  return (
    <QuestionBox type={item.type} question={item.question} score={`（${item.score ?? 0}分）`}>
      {item.answerList?.map((option) => (
        <OptionRow
          key={option.id}
          option={option}
          colors={chosen.includes(option.id) ? CHOSEN : undefined}
          isMultiple={item.type === ExamQuestionType.MultipleChoice}
          onPress={() => store.answerHandle(item, option.id)}
        />
      ))}
    </QuestionBox>
  );
});
