import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { type RollCall, SignInStatus, SignInType, type StudentAttendance } from '../../../app/services/timetables/RollCall';
import { grades } from '../../school/grades';
import { type Attendance, sessionOf } from '../../school/lessons/sessions';
import { residueOf } from '../../school/orders/hours';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownLesson, requireState, requireText } from './access';
import { faceAddress } from './faces';

const { WaitClass, AttendingClass, WaitEndClass, LeaveClass } = CourseStatus;

/** In these states the roll of a lesson can be called. */
export const OPEN = [WaitClass, AttendingClass, WaitEndClass];
const LONGEST_REASON = 300;

const gradeOf = (id: string) => grades.find((grade) => grade.id === id)?.value ?? '';

/** A lesson on leave has all of its children on leave. */
export function attendanceIn(call: Pick<Call, 'world'>, lesson: Lesson) {
  const { attendance } = sessionOf(call.world.school.sessions, lesson);
  const missing: Attendance = {
    status: lessonStates()(lesson) === LeaveClass ? SignInStatus.leave : SignInStatus.notSign,
    type: SignInType.none,
  };
  return (studentId: string) => attendance.get(studentId) ?? missing;
}

export function statisticsOf(call: Pick<Call, 'world'>, lesson: Lesson) {
  const of = attendanceIn(call, lesson);
  const count = (status: SignInStatus) => lesson.children.filter(({ studentId }) => of(studentId).status === status).length;
  return {
    total: lesson.children.length,
    signed: count(SignInStatus.signed),
    unSignIn: count(SignInStatus.notSign),
    leave: count(SignInStatus.leave),
    truant: count(SignInStatus.truancy),
  };
}

/** Signs in the children who were not called yet, and returns how many there were. What somebody has entered for the others stays. */
export function signIn(call: Pick<Call, 'world'>, lesson: Lesson, studentIds: string[], how: Omit<Attendance, 'status'>) {
  const { attendance } = sessionOf(call.world.school.sessions, lesson);
  const of = attendanceIn(call, lesson);
  const wanted = new Set(studentIds);
  const signed = lesson.children.filter(({ studentId }) => wanted.has(studentId) && of(studentId).status === SignInStatus.notSign);
  for (const { studentId } of signed) attendance.set(studentId, { ...how, status: SignInStatus.signed });
  return signed.length;
}

/** The page itself shows why a lesson cannot be called. */
function lessonToCall(call: Call, id: string) {
  try {
    return ownLesson(call, id);
  } catch (error) {
    throw error instanceof Refused ? new Refused(error.message, ResponseErrorCode.PAGE_HANDLE) : error;
  }
}

function childOf(call: Call, lesson: Lesson, id: string) {
  const place = lesson.children.find(({ studentId }) => studentId === id);
  if (!place) throw new Refused('该学员不在此课程中');
  return call.world.school.students.find((student) => student.id === id)!;
}

/** The roll call of a lesson. */
export const rollCall: Endpoints = {
  'POST api/course/sign-in/sg-students'(call: Call<{ scheduleId: string; name?: string }>): RollCall {
    const { scheduleId, name = '' } = call.body;
    const lesson = lessonToCall(call, scheduleId);
    const students = new Map(call.world.school.students.map((student) => [student.id, student]));
    const cards = new Map(call.world.school.periodCards.map((card) => [card.id, card]));
    const of = attendanceIn(call, lesson);
    const { signed: _, ...statistics } = statisticsOf(call, lesson);
    return {
      courseStatus: lessonStates()(lesson),
      statistics,
      listData: lesson.children
        .filter(({ studentId }) => students.get(studentId)!.name.includes(name))
        .map(({ studentId, cardId }) => {
          const student = students.get(studentId)!;
          const card = cards.get(cardId);
          return {
            ...{ studentId, studentName: student.name, gender: student.gender, studentSn: student.sn, grade: gradeOf(student.grade) },
            signInStatus: of(studentId).status,
            residueValidPeriod: card ? residueOf(card) : 0,
            periodCardBankId: cardId,
          };
        }),
    };
  },

  'GET api/course/sign-in/sg-students/detail'(call: Call<unknown, { scheduleId: string; studentId: string }>): StudentAttendance {
    const lesson = ownLesson(call, call.query.scheduleId);
    const student = childOf(call, lesson, call.query.studentId);
    const { status, type, reason, faceUrl } = attendanceIn(call, lesson)(student.id);
    return {
      ...{ name: student.name, grade: gradeOf(student.grade), signInStatus: status, signInType: type, signInChangeReason: reason },
      familyPhone: call.world.school.families.find(({ id }) => id === student.familyId)!.phone,
      signInFaceUrl: faceUrl,
      studentFaceUrl: faceAddress(call, student.id),
    };
  },

  /** Takes the caller's word for every child, whatever was entered before. */
  'PUT api/course/students/sign-in-manually/batch'(call: Call<{ studentIds: string[]; scheduleId: string }>) {
    const lesson = ownLesson(call, call.body.scheduleId);
    requireState(lesson, ...OPEN);
    const { attendance } = sessionOf(call.world.school.sessions, lesson);
    for (const id of call.body.studentIds) attendance.set(id, { status: SignInStatus.signed, type: SignInType.byHand });
  },

  'PUT api/course/student/sign-in-status'(
    call: Call<{ signInStatus: SignInStatus; signInStatusChangeReason?: string; scheduleId: string; studentId: string }>,
  ) {
    const { signInStatus: status, signInStatusChangeReason, scheduleId, studentId } = call.body;
    const lesson = ownLesson(call, scheduleId);
    requireState(lesson, ...OPEN);
    childOf(call, lesson, studentId);
    const reason = requireText(signInStatusChangeReason, '请输入修改原因');
    if (SignInStatus[status] === undefined) throw new Refused('请选择出勤状态');
    if (reason.length > LONGEST_REASON) throw new Refused(`修改原因不能超过${LONGEST_REASON}个字`);
    const { attendance } = sessionOf(call.world.school.sessions, lesson);
    attendance.set(studentId, { status, reason, type: status === SignInStatus.signed ? SignInType.byHand : SignInType.none });
  },
};
