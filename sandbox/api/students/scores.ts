import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import dayjs from 'dayjs';
import type { ScoreListRequest } from '../../../app/screens/students/scores/api';
import type { ListedScore, ScoredStudent, ScoreEntry, ScoreRecord, StudentScore } from '../../../app/screens/students/scores/ScoreRecord';
import type { ChartedScore, ChartRequest, StudentScoreRequest } from '../../../app/screens/students/scores/student/api';
import type { StudentRecord } from '../../../app/services/students/StudentRecord';
import { isBetween } from '../../../app/services/utils/days';
import { storage } from '../../objectStorage';
import { PAPER, type Score } from '../../school/students/scores';
import type { Student } from '../../school/students/students';
import { perWorld } from '../../world';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf } from '../names';
import { hasDuty, studentOf, studentsOf, toStudentRecord } from './studentRights';

const papers = perWorld((world) => {
  const content = readFileSync(join(__dirname, '../../school/paper.jpg'));
  storage(world).files.set(PAPER, { content, type: 'image/jpeg', isPrivate: false });
  return { addressOf: (origin: string, image: string) => (image === PAPER ? `${origin}/files/${PAPER}` : image) };
});

const teaches = ({ user }: Call, { groupOwner, teachers }: Student) => groupOwner === user.userId || teachers.includes(user.userId);

const aboutStudent = ({ id, name, sn }: Student): ScoredStudent => ({ studentId: id, studentName: name, studentSn: sn });

function scoreOf(call: Call, id: string) {
  const score = call.world.school.scores.find((one) => one.id === id);
  const student = score && studentsOf(call).get(score.studentId);
  if (!student) throw new Refused('该成绩不存在或已删除');
  return { score, student };
}

/** A score that the caller has added. Nobody else may change it. */
function ownScore(call: Call, id: string) {
  const { score } = scoreOf(call, id);
  if (score.operator !== call.user.userId) throw new Refused('只有添加人员可以操作该成绩');
  return score;
}

/** The app leaves out empty fields, so a missing field becomes empty. */
function entryOf({ examName, subject, examDate, scoreFrom, ...body }: ScoreEntry): ScoreEntry {
  const { totalScore = 0, score = 0, ranking, gradeRanking, comment, images = [] } = body;
  if (score > totalScore) throw new Refused('分数不能超过试卷总分');
  return { examName, subject, examDate, scoreFrom, totalScore, score, ranking, gradeRanking, comment, images };
}

function toListed(call: Call, { comment: _, images: __, ...score }: Score, student: Student): ListedScore {
  return {
    ...score,
    ...aboutStudent(student),
    studentAvatar: student.avatar,
    examDate: dayjs(score.examDate).format('YYYY/MM/DD'),
    operator: { name: nameOf(call, score.operator) },
  };
}

const newestFirst = (one: Score, other: Score) => dayjs(other.examDate).diff(one.examDate);

const getScore = (call: Call<unknown, { id: string }>): ScoreRecord => {
  const { score, student } = scoreOf(call, call.query.id);
  return {
    ...score,
    ...aboutStudent(student),
    images: score.images?.map((image) => papers(call.world).addressOf(call.origin, image)),
    operator: nameOf(call, score.operator),
    canOperation: score.operator === call.user.userId,
  };
};

function addScore(call: Call<ScoreEntry>, student: Student) {
  const all = call.world.school.scores;
  all.push({ ...entryOf(call.body), id: `new-score-${Date.now()}-${all.length}`, studentId: student.id, operator: call.user.userId });
}

const changeScore = (call: Call<ScoreEntry & { id: string }>) => void Object.assign(ownScore(call, call.body.id), entryOf(call.body));

const deleteScore = (call: Call<unknown, { id: string }>) => {
  const { scores: all } = call.world.school;
  all.splice(all.indexOf(ownScore(call, call.query.id)), 1);
};

/** All scores of a student, for everybody who may open the student. */
function scoresOfStudent(call: Call<StudentScoreRequest>) {
  const student = studentOf(call, call.body.studentId);
  const { startDate, endDate } = call.body;
  const rows = call.world.school.scores.filter((score) => score.studentId === student.id && isBetween(score.examDate, startDate, endDate));
  return rows.sort(newestFirst);
}

/** The scores that teachers enter for the students of their class groups, and those of one student. */
export const scores: Endpoints = {
  'POST api/score/list'(call: Call<ScoreListRequest & { page: number; size: number }>) {
    const { studentName, operator, createdType, scoreFrom, subjects, startDate, endDate } = call.body;
    const students = studentsOf(call);
    const isFound = (score: Score) =>
      (!studentName && !operator) ||
      (!!studentName && students.get(score.studentId)!.name.includes(studentName)) ||
      (!!operator && nameOf(call, score.operator).includes(operator));
    const rows = call.world.school.scores.filter(
      (score) =>
        students.has(score.studentId) &&
        isFound(score) &&
        (!createdType || (createdType === 1) === (score.operator === call.user.userId)) &&
        (scoreFrom === undefined || score.scoreFrom === scoreFrom) &&
        (!subjects?.length || subjects.includes(score.subject)) &&
        isBetween(score.examDate, startDate, endDate),
    );
    const { total, data } = pageOf(rows.sort(newestFirst), call.body);
    return { total, data: data.map((score) => toListed(call, score, students.get(score.studentId)!)) };
  },

  'GET api/score': getScore,

  'POST api/score'(call: Call<ScoreEntry & ScoredStudent>) {
    const student = studentsOf(call).get(call.body.studentId);
    if (!student || !teaches(call, student)) throw new Refused('只能添加自己班组学员的成绩');
    addScore(call, student);
  },

  'PUT api/score': changeScore,
  'DELETE api/score': deleteScore,

  'GET api/teacher/group/students'(call: Call<unknown, { name?: string }>): StudentRecord[] {
    const { name = '' } = call.query;
    return [...studentsOf(call).values()]
      .filter((student) => teaches(call, student) && student.name.includes(name))
      .map((student) => toStudentRecord(call, student));
  },

  'POST api/my/student/score/list'(call: Call<StudentScoreRequest & { page: number; size: number }>) {
    const { examName, operator, subjects } = call.body;
    const found = scoresOfStudent(call).filter(
      (score) =>
        (!subjects?.length || subjects.includes(score.subject)) &&
        ((!examName && !operator) ||
          (!!examName && score.examName.includes(examName)) ||
          (!!operator && nameOf(call, score.operator).includes(operator))),
    );
    const { total, data } = pageOf(found, call.body);
    const rows = data.map(({ id, examDate, subject, score, totalScore, ...row }): StudentScore => {
      return { id, examName: row.examName, examDate, subject, score, totalScore, operator: { name: nameOf(call, row.operator) } };
    });
    return { total, data: rows };
  },

  'POST api/my/student/score/chart'(call: Call<ChartRequest>): ChartedScore[] {
    const tests = scoresOfStudent(call).filter(({ subject }) => subject === call.body.subject);
    return tests.reverse().map(({ examName, examDate, score, totalScore }) => ({ examName, examDate, score, totalScore }));
  },

  'GET api/my/student/score': getScore,

  'POST api/my/student/score'(call: Call<ScoreEntry & ScoredStudent>) {
    const student = studentsOf(call).get(call.body.studentId);
    if (!student || !hasDuty(call, student)) throw new Refused('只有学员的负责人和老师可以添加成绩');
    addScore(call, student);
  },

  'PUT api/my/student/score': changeScore,
  'DELETE api/my/student/score': deleteScore,
};
