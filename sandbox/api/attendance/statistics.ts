import type {
  DayCounts,
  DetailsQuery,
  PersonDay,
  PersonSearch,
  RangeField,
  RangeQuery,
} from '../../../app/screens/attendance/AttendanceStatisticsApi';
import type { CardDate, MonthSignData } from '../../../app/screens/attendance/records';
import { AttendanceStatusKey as Key } from '../../../app/screens/attendance/statuses';
import { dayOf, daysBetween } from '../../school/attendance/days';
import { fieldWorkOf, type Outcome } from '../../school/attendance/outcome';
import type { Member } from '../../school/membership';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { isBehind, type PersonResults, rangeOf, resultsOf, statisticsOf, totalsOf } from './figures';
import { managedMembers, managedOrganisations, memberOf } from './managed';
import { bookOf } from './state';

interface Range extends RangeQuery {
  userId?: string;
}

const mainState = ({ states }: Outcome) => states[0];

/** Which persons count under a state. The counts and the lists of a day both use this, so that they always match. */
const countsAs: Record<Key | 'shouldHaveAttendanceCount', (outcome: Outcome) => boolean> = {
  shouldHaveAttendanceCount: ({ isExpected }) => isExpected,
  haveAttendanceCount: ({ hasCome }) => hasCome,
  normal: ({ states }) => states.includes(Key.normal),
  late: ({ states }) => states.includes(Key.late),
  leaveEarly: ({ states }) => states.includes(Key.leaveEarly),
  lackCard: ({ states }) => states.includes(Key.lackCard),
  field: ({ states }) => states.includes(Key.field),
  noAttendance: ({ isExpected, hasCome }) => isExpected && !hasCome,
  absenteeism: (outcome) => mainState(outcome) === Key.absenteeism,
  noPlanCount: (outcome) => mainState(outcome) === Key.noPlanCount && !outcome.hasCome,
  rest: (outcome) => mainState(outcome) === Key.rest && !outcome.hasCome,
  noPlanCard: (outcome) => mainState(outcome) === Key.noPlanCount && outcome.hasCome,
  restCard: (outcome) => mainState(outcome) === Key.rest && outcome.hasCome,
};

function dayOfStaff(call: Call, orgId?: string, dateTime?: string | Date) {
  const book = bookOf(call);
  const day = dayOf(dateTime);
  return managedMembers(call, orgId, day)
    .filter((member) => book.isStaff(member, day))
    .map((member) => ({ member, outcome: book.outcome(member, day) }));
}

const toPersonDay = ({ member: { person, name }, outcome }: { member: Member; outcome: Outcome }): PersonDay => ({
  userId: person.userId,
  userName: name,
  url: person.avatar,
  cardTypeList: outcome.states,
  cardStatus: outcome.states,
});

function rangeOfStaff(call: Call<Range>): PersonResults[] {
  const book = bookOf(call);
  const { startTime, endTime, orgId } = call.body;
  const days = daysBetween(startTime, endTime);
  return managedMembers(call, orgId, dayOf(startTime)).map((member) => ({ member, results: resultsOf(book, member, days) }));
}

function monthOf(call: Call<Range>, userId?: string): MonthSignData {
  const member = memberOf(call, userId);
  const book = bookOf(call);
  const toDate = (day: ReturnType<typeof dayOf>): CardDate => {
    const outcome = book.outcome(member, day);
    // No punch is missing before its time, nor on a day without a shift.
    const isOpen = !outcome.hasCome && (mainState(outcome) === Key.noAttendance || mainState(outcome) === Key.noPlanCount);
    return { datetime: day.text, cardTypeList: isOpen ? [] : outcome.states, beOut: fieldWorkOf(outcome) };
  };
  return { userName: member.name, cardDateDtos: daysBetween(call.body.startTime, call.body.endTime).map(toDate) };
}

/** What managers see of their staff's attendance, and everybody of their own. */
export const statistics: Endpoints = {
  'GET api/user/manage-org/list': (call) => managedOrganisations(call).map(({ id, name }) => ({ id, name })),

  'POST api-hz/attendance/getRecordRealTimeTtatistics'(call: Call<{ orgId?: string; startToTime?: string }>): DayCounts {
    const staff = dayOfStaff(call, call.body.orgId, call.body.startToTime);
    return Object.fromEntries(
      Object.entries(countsAs).map(([key, counts]) => [key, staff.filter(({ outcome }) => counts(outcome)).length]),
    );
  },

  'POST api-hz/attendance/getDetails'(call: Call<DetailsQuery & Place>) {
    const { attendanceType, cardType = attendanceType, orgId, dateTime } = call.body;
    const counts = countsAs[cardType as Key];
    if (!counts) throw new Refused('没有这种考勤状态');
    const { total, data } = pageOf(
      dayOfStaff(call, orgId, dateTime).filter(({ outcome }) => counts(outcome)),
      call.body,
    );
    return { total, data: data.map(toPersonDay) };
  },

  'POST api-hz/attendance/getPersonRecord'(call: Call<PersonSearch & Place>) {
    const { orgId, dateTime, name = '' } = call.body;
    const found = dayOfStaff(call, orgId, dateTime).filter(({ member }) => member.name.includes(name));
    const { total, data } = pageOf(found, call.body);
    return { total, data: data.map(toPersonDay) };
  },

  'POST api-hz/attendance/getTypeStatistics': (call: Call<Range>) => totalsOf(rangeOfStaff(call)),

  'POST api-hz/attendance/getRangeDetails'(call: Call<Range & Place & { cardType: RangeField }>) {
    const people = rangeOfStaff(call).filter((one) => isBehind(call.body.cardType, one));
    const { total, data } = pageOf(people, call.body);
    return { total, data: data.map(rangeOf) };
  },

  'POST api-hz/attendance/getUserRecord'(call: Call<Range>) {
    const member = memberOf(call, call.body.userId);
    return statisticsOf(member, resultsOf(bookOf(call), member, daysBetween(call.body.startTime, call.body.endTime)));
  },

  'POST api-hz/attendance/getPersonalMonthly': (call: Call<Range>) => monthOf(call, call.body.userId),

  'POST api-hz/attendance/getMonthly': (call: Call<Range>) => monthOf(call),
};
