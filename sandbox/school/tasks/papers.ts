/*
 * Builds the school's exam papers from short plans in which a leading plus marks a right option.
 * `createPaper` strips the plus, derives each question's type and numbers questions and options,
 * so their ids depend on their order. The finished papers are keyed by id, which is how exam
 * events refer to them.
 */
import { ExamQuestionType, UNLIMITED } from '../../../app/services/tasks/Exam';

export interface PaperQuestion {
  id: string;
  type: ExamQuestionType;
  score: number;
  question: string;
  options: { id: string; answer: string; isRight: boolean }[];
  hint?: string;
  /** The exam will be used again, so nobody is told the right answers. */
  isWithheld?: boolean;
}

export interface Paper {
  id: string;
  name: string;
  /** In minutes; 0 without a limit. */
  maxTime: number;
  /**
   * In points, on the same scale as the questions' scores, which add up to 100 in each paper here.
   */
  passingScore: number;
  /**
   * How many sittings are allowed, or `UNLIMITED`.
   */
  attempts: number;
  description: string;
  questions: PaperQuestion[];
}

type QuestionPlan = Pick<PaperQuestion, 'hint' | 'isWithheld'> & {
  ask: string;
  score: number;
  /** The right ones begin with a plus. */
  options: string[];
};

const { SingleChoice, MultipleChoice, Judgment } = ExamQuestionType;

/**
 * Two options make a judgment, whichever is right. Otherwise the number of pluses decides: the
 * question about talking to parents has three and becomes a multiple choice.
 */
function typeOf(options: string[]) {
  if (options.length === 2) return Judgment;
  return options.filter((option) => option.startsWith('+')).length > 1 ? MultipleChoice : SingleChoice;
}

/**
 * Ids begin with the paper's id, so two papers can share one list of questions, as `ethics` and
 * `manual` do, without their ids clashing. The right answer to the first sum is `arithmetic-q1-2`.
 */
const createPaper = ({ questions, ...paper }: Omit<Paper, 'questions'> & { questions: QuestionPlan[] }): Paper => ({
  ...paper,
  questions: questions.map(({ ask, options, ...rest }, index) => ({
    ...rest,
    id: `${paper.id}-q${index + 1}`,
    type: typeOf(options),
    question: ask,
    options: options.map((option, at) => ({
      id: `${paper.id}-q${index + 1}-${at + 1}`,
      answer: option.replace(/^\+/, ''),
      isRight: option.startsWith('+'),
    })),
  })),
});

const ethics: QuestionPlan[] = [
  {
    ask: '学员上课时突然感到身体不适，老师首先应当怎么做？',
    score: 20,
    options: ['继续讲完这一节内容', '+暂停授课，照看学员并联系家长和前台', '让学员自己去休息室', '请其他学员陪他回家'],
    hint: '学员的安全永远排在教学进度之前。',
  },
  {
    ask: '下列哪些做法符合与家长沟通的要求？',
    score: 30,
    options: ['+先肯定孩子的进步，再谈需要改进的地方', '在家长群里公布每名学员的分数', '+约定下一次沟通的时间', '+沟通后及时填写维护记录'],
    hint: '成绩属于学员个人信息，只能单独告诉家长。',
  },
  {
    ask: '老师可以私下收取家长的补课费。',
    score: 20,
    options: ['正确', '+错误'],
    hint: '所有费用都由机构统一收取。',
  },
  {
    ask: '试听课结束后，应当在多长时间内回访家长？',
    score: 15,
    options: ['一周内', '+24小时内', '一个月内', '不需要回访'],
    isWithheld: true,
    hint: '本题会再次出现，请自行查阅《教师手册》第三章。',
  },
  {
    ask: '课堂上拍摄的学员照片，经家长同意后才能对外使用。',
    score: 15,
    options: ['+正确', '错误'],
  },
];

/**
 * Both answers are needed to pass, since each gives 50 points and the paper asks for 100.
 */
const safety: QuestionPlan[] = [
  { ask: '发现教室起火时，应当乘坐电梯尽快离开。', score: 50, options: ['正确', '+错误'], hint: '火灾时电梯可能断电或变成烟道。' },
  { ask: '灭火器压力表的指针应当指在哪个区域？', score: 50, options: ['红色', '+绿色', '黄色'] },
];

const hundred = Array.from({ length: 100 }, (_, index): QuestionPlan => {
  // The factors run from 12 to 111 and from 7 to 15. The first sum is 12 × 7 with the options 74,
  // 84 and 91; as `other` is never 0, neither wrong option can equal the product.
  const [one, other] = [12 + index, 7 + (index % 9)];
  return { ask: `${one} × ${other} = ?`, score: 1, options: [String(one * other - 10), `+${one * other}`, String(one * other + other)] };
});

/** The exams of the school by their id. */
export const papers: Record<string, Paper> = Object.fromEntries(
  [
    {
      id: 'ethics',
      name: '教师职业规范考试',
      maxTime: 30,
      passingScore: 60,
      attempts: 3,
      description: '考试内容来自《教师手册》。请在安静的环境中独立完成，多项选择题全部选对才得满分，选对一部分得一半分。',
      questions: ethics,
    },
    { id: 'safety', name: '消防安全小测', maxTime: 1, passingScore: 100, attempts: UNLIMITED, description: '', questions: safety },
    {
      id: 'manual',
      name: '《教师手册》开卷考试',
      maxTime: 0,
      passingScore: 80,
      attempts: 1,
      description: '开卷考试，不限时间。',
      questions: ethics,
    },
    {
      id: 'arithmetic',
      name: '口算基本功考试',
      maxTime: 90,
      passingScore: 90,
      attempts: 30,
      description: '共一百题，每题一分。',
      questions: hundred,
    },
  ].map((paper) => [paper.id, createPaper(paper)]),
);
