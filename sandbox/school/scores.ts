import { ABSENT, type ScoreEntry } from '../../app/services/crm/ScoreRecord';
import { userIdOf } from './people';
import type { Student } from './students';

/** What a student reached in a test; both score books show it. */
export interface Score extends ScoreEntry {
  id: string;
  studentId: string;
  /** User id of whoever added it. */
  operator: string;
}

type Result = [subject: string, examName: string, score: number, totalScore?: number];

const DAY = 24 * 60 * 60 * 1000;

/** The newest last. */
const firstStudent: Result[] = [
  ['英语', '听力测试', 280, 300],
  ['数学', '开学摸底', 620],
  ['数学', '第一单元', ABSENT],
  ['数学', '期中考试', 955, 1200],
  ['数学', '口算小测', 0],
  ['数学', '期末模拟考试', 955],
];

const results: Result[] = [
  ['语文', '期中考试', 880, 1200],
  ['英语', '单词听写', 1000],
  ['数学', '期中考试', 735, 1200],
  ['物理', '力学单元测试', 415, 500],
  ['语文', '古诗文默写', ABSENT],
];

const comments = ['计算很仔细，应用题还要多练。', '', '比上次进步明显，继续保持！'];

/** Kept by the sandbox itself. */
export const PAPER = 'papers/paper.jpg';

export function createScores(students: Student[], now = Date.now()): Score[] {
  const taught = students.filter(({ teachers }) => teachers.length);
  const entered = taught.flatMap((student, place) =>
    (place ? results.slice(place % 3, (place % 3) + 1 + (place % 2)) : firstStudent).map((result) => ({ student, place, result })),
  );
  return entered
    .map(({ student, place, result: [subject, examName, score, totalScore = 1000] }, index): Score => {
      const isRanked = score > 0 && index % 3 !== 1;
      return {
        id: `score-${index + 1}`,
        studentId: student.id,
        operator: index % 2 ? student.groupOwner! : userIdOf(1),
        examName,
        subject,
        examDate: new Date(now - (place ? place * 3 : firstStudent.length + 1 - index) * DAY).toISOString(),
        totalScore,
        score,
        scoreFrom: index % 4 === 3 ? 1 : 0,
        ...(isRanked && { ranking: String(1 + (index % 20)), gradeRanking: String(5 + index * 3) }),
        comment: comments[index % comments.length],
        images: index % 5 ? [] : [PAPER],
      };
    })
    .sort((one, other) => (one.examDate < other.examDate ? 1 : -1));
}
