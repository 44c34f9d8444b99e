import { SectionType } from '../../../app/screens/orders/api/Commodity';
import type {
  ListedPeriodCard,
  PeriodCardDetail,
  PeriodCardListFilter,
  PeriodCardRecord,
  PeriodLibraryRecord,
  PeriodSnapShot,
} from '../../../app/services/orders/PeriodCardRecord';
import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import type { PeriodCardFilter } from '../../../app/services/students/MyStudentApi';
import { isBetween } from '../../../app/services/utils/days';
import type { PeriodCard, Stock } from '../../school/orders';
import { type CardPlan, clockTypes, scheduleUnitOf } from '../../school/orders/catalogue';
import {
  beginOf,
  cardUse,
  freeOf,
  hoursOf,
  hoursOfAll,
  plannableOf,
  presentLeft,
  presentOf,
  residueOf,
  stockStatus,
  total,
} from '../../school/orders/hours';
import { type Call, type Endpoints, pageOf } from '../endpoint';
import { nameOf } from '../names';
import { dutyOf, studentOf, toStudentRecord } from '../students/studentRights';
import { cardOf, studentsInCare, withStudents } from './rights';

type ById = Call<unknown, { id: string }>;

const stateOf = ({ closedAt }: PeriodCard) => (closedAt ? 2 : 1);

const namesOf = (call: Call, userIds: string[]) => userIds.map((userId) => nameOf(call, userId));

/** Sorts cards in use by the hours that are left, closed ones by their closing day. */
function sorted<Row>(rows: Row[], cardIn: (row: Row) => PeriodCard, isClosed: boolean, isRising: boolean) {
  const direction = isRising ? 1 : -1;
  const keys = new Map(rows.map((row) => [row, isClosed ? Date.parse(cardIn(row).closedAt!) : residueOf(cardIn(row))]));
  return rows.toSorted((one, other) => direction * (keys.get(one)! - keys.get(other)!));
}

const snapShotOf = (plan: CardPlan, card: PeriodCard): PeriodSnapShot => ({
  roleName: '学科老师',
  roleMin: 1,
  roleMax: plan.periodType === PeriodType.PeriodType1V1 ? 1 : 2,
  schedulePerson: plan.periodType === PeriodType.PeriodType1V1 ? 1 : 3,
  durationUnit: 45,
  scheduleUnit: scheduleUnitOf(plan),
  scheduleDateStart: beginOf(card, plan),
  scheduleDateEnd: card.schedulingEnd,
  consumeUnit: plan.consumeUnit ?? 1,
  clockType: clockTypes[plan.periodType],
});

function toLibraryRecord(call: Call, stock: Stock): PeriodLibraryRecord {
  const { id, card, order, isTransferred, bought, validUntil } = stock;
  const { consumed, rolledOut, locked, refunded } = hoursOf(stock);
  return {
    id,
    sn: order.sn,
    sourceType: isTransferred ? 1 : 0,
    periodCardName: card.plan.name,
    subject: card.plan.subject,
    buyPeriod: bought,
    consumedBuyPeriod: consumed,
    rollOutTotalPeriod: rolledOut,
    refundLockedPeriod: locked,
    refundedPeriod: refunded,
    periodDateStart: beginOf(stock, card.plan),
    periodDateEnd: validUntil,
    status: stockStatus(stock),
    ownerName: nameOf(call, order.owner),
    grade: order.grade,
    // A package is refunded as a whole, and so are classes that were bought together.
    serie: order.terms.type === SectionType.pkg ? 1 : 0,
    multiClass: order.terms.type === SectionType.period ? 0 : 1,
    visible: order.lines.length === 1,
  };
}

/** Lesson hours, by student and product. */
export const periodCards: Endpoints = {
  'POST api/my/student/period-card/list'(call: Call<PeriodCardFilter & { page: number; size: number }>) {
    const { id, orderBy, status } = call.body;
    const student = studentOf(call, id);
    const cards = call.world.school.periodCards.filter((card) => card.studentId === student.id && stateOf(card) === status);
    const { total: count, data } = pageOf(
      sorted(cards, (card) => card, status === 2, orderBy === 'ASC'),
      call.body,
    );
    return {
      total: count,
      data: data.map((card): PeriodCardRecord => ({
        id: card.id,
        name: card.plan.name,
        subject: card.plan.subject ?? '',
        residuePeriod: residueOf(card),
        enableScheduling: plannableOf(card) ? 1 : 0,
      })),
    };
  },

  'POST api/period-card/period-card-total/list'(call: Call<PeriodCardListFilter & { page: number; size: number }>) {
    const { status, orders, name = '', subjects = [], enableScheduling, useStatus, duties } = call.body;
    const { residuePeriodMin = 0, residuePeriodMax = Infinity, closeDateStart, closeDateEnd } = call.body;
    const rows = withStudents(call.world.school.periodCards, studentsInCare(call, duties)).filter(({ row: card, student }) => {
      const left = residueOf(card);
      return (
        stateOf(card) === status &&
        [student.name, card.plan.name, ...namesOf(call, student.teachers)].some((text) => text.includes(name)) &&
        (!subjects.length || subjects.includes(card.plan.subject ?? '')) &&
        (enableScheduling === undefined || enableScheduling === (plannableOf(card) ? 1 : 0)) &&
        (!useStatus || useStatus === cardUse(card)) &&
        left >= residuePeriodMin &&
        left <= residuePeriodMax &&
        (!card.closedAt || isBetween(card.closedAt, closeDateStart, closeDateEnd))
      );
    });
    const { total: count, data } = pageOf(
      sorted(rows, ({ row }) => row, status === 2, orders.endsWith('ASC')),
      call.body,
    );
    return {
      total: count,
      data: data.map(({ row: card, student }): ListedPeriodCard => ({
        id: card.id,
        periodCardName: card.plan.name,
        avatar: student.avatar,
        studentName: student.name,
        enableScheduling: plannableOf(card) ? 1 : 0,
        teacherNames: namesOf(call, student.teachers),
        residuePeriod: residueOf(card),
        closeDate: card.closedAt,
        consumedBuyPeriod: hoursOfAll(card.stock).consumed,
        consumedPresentPeriod: total(card.stock.map(({ consumedPresent }) => consumedPresent)),
        duty: dutyOf(call, student),
      })),
    };
  },

  'GET api/period-card/period-card-total'(call: ById): PeriodCardDetail {
    const { card, student } = cardOf(call, call.query.id);
    const { gender, avatar, owner, grade, school, parentName, parentContact } = toStudentRecord(call, student);
    const { bought, consumed, rolledOut, left } = hoursOfAll(card.stock);
    const free = freeOf(card);
    return {
      id: card.id,
      studentId: student.id,
      studentName: student.name,
      gender,
      avatar,
      ownerName: owner,
      grade,
      school,
      parentName: parentName!,
      parentContact: parentContact!,
      periodCardName: card.plan.name,
      status: stateOf(card),
      use_status: cardUse(card),
      subject: card.plan.subject,
      teacherNames: namesOf(call, student.teachers),
      schedulingDateStart: beginOf(card, card.plan),
      schedulingDateEnd: card.schedulingEnd,
      buyPeriod: bought,
      presentPeriod: total(card.stock.map(presentOf)),
      consumedBuyPeriod: consumed,
      rollOutTotalPeriod: rolledOut,
      consumedPresentPeriod: total(card.stock.map(({ consumedPresent }) => consumedPresent)),
      normalPeriod: free,
      lockedPeriod: left - free,
      residueBuyPeriod: left,
      residuePresentPeriod: total(card.stock.map(presentLeft)),
    };
  },

  'GET api/period-card/period-card-use-status/list': (call: ById) =>
    cardOf(call, call.query.id).card.stock.map((stock) => toLibraryRecord(call, stock)),

  'GET api/period-card/config/snapshot'(call: ById) {
    const { card } = cardOf(call, call.query.id);
    return snapShotOf(card.plan, card);
  },
};
