import { ABSENT, type ScoreEntry } from '../../../app/screens/students/scores/ScoreRecord';
import { userIdOf } from '../people';
import { amountOf } from './studentRecords';
import type { Student } from './students';

/** What a student reached in a test; both score books show it. */
export interface Score extends ScoreEntry {
  id: string;
  studentId: string;
  /** User id of the person who added it. */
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
  ['英语', '期中考试', 1020, 1200],
  ['数学', '应用题专练', 905],
  ['物理', '期中考试', 640],
  ['语文', '第一单元', 815],
  ['英语', '听力测试', 255, 300],
  ['数学', '第一单元', 780],
  ['语文', '开学摸底', 690],
];

const resultsOf = (place: number) => Array.from({ length: amountOf(place) }, (_, index) => results[(place + index) % results.length]);

const comments = ['计算很仔细，应用题还要多练。', '', '比上次进步明显，继续保持！'];

export const PAPER = 'papers/paper.jpg';

export function createScores(students: Student[], now = Date.now()): Score[] {
  const taught = students.filter(({ teachers }) => teachers.length);
  const entered = taught.flatMap((student, place) =>
    place
      ? resultsOf(place).map((result, week) => ({ student, result, daysAgo: 2 + place + week * 7 }))
      : firstStudent.map((result, index) => ({ student, result, daysAgo: firstStudent.length + 1 - index })),
  );
  return entered
    .map(({ student, daysAgo, result: [subject, examName, score, totalScore = 1000] }, index): Score => {
      const isRanked = score > 0 && index % 3 !== 1;
      return {
        id: `score-${index + 1}`,
        studentId: student.id,
        operator: index % 2 ? student.groupOwner! : userIdOf(1),
        examName,
        subject,
        examDate: new Date(now - daysAgo * DAY).toISOString(),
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
