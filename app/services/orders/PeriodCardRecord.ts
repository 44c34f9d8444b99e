import type { Duty } from '../students/StudentRecord';

/** Lesson hours that a student has paid for. */
export interface PeriodCardRecord {
  id: string;
  name: string;
  /** The subject's label. */
  subject: string;
  /** Hours that are left. */
  residuePeriod?: number;
  /** Lessons can be scheduled with it. */
  enableScheduling?: 0 | 1;
}

export enum PeriodType {
  PeriodType1V1 = 1,
  PeriodType1VN,
  PeriodTypeClass,
  PeriodTypePkgClass,
}

export enum PeriodStatus {
  PeriodStatusUnused = 1,
  PeriodStatusInuse,
  PeriodStatusInvalid,
  PeriodStatusExhausted,
}

export const periodStatusNames: Record<number, string> = {
  [PeriodStatus.PeriodStatusUnused]: '待使用',
  [PeriodStatus.PeriodStatusInuse]: '使用中',
  [PeriodStatus.PeriodStatusInvalid]: '已失效',
  [PeriodStatus.PeriodStatusExhausted]: '课时耗尽',
};

/** How the hours of a card stand. */
export enum CardUse {
  normal = 1,
  hasInvalid,
  overdue,
  exhausted,
}

export interface PeriodCardListFilter {
  /** 1 those in use, 2 those that are closed. */
  status: 1 | 2;
  orders: 'residuePeriodASC' | 'residuePeriodDESC' | 'closeDateASC' | 'closeDateDESC';
  /** Finds cards by the name of the student, of a teacher or of the card. */
  name?: string;
  subjects?: string[];
  enableScheduling?: 0 | 1;
  residuePeriodMin?: number;
  residuePeriodMax?: number;
  useStatus?: CardUse;
  /** Ids of `myDuty`. */
  duties?: number[];
  /** The first and the last day, at any time of it. */
  closeDateStart?: Date | string;
  closeDateEnd?: Date | string;
}

/** A card in the list of all of the user's own students. */
export interface ListedPeriodCard {
  id: string;
  periodCardName: string;
  avatar?: string;
  studentName: string;
  enableScheduling?: 0 | 1;
  teacherNames?: string[];
  residuePeriod?: number;
  closeDate?: string;
  consumedBuyPeriod?: number;
  consumedPresentPeriod?: number;
  duty: Duty;
}

/** The hours of one student for one product, over all orders and transfers that brought some. */
export interface PeriodCardDetail {
  id: string;
  studentId: string;
  studentName: string;
  /** 0 a girl. */
  gender: 0 | 1;
  avatar?: string;
  ownerName?: string;
  grade?: string;
  school?: string;
  parentName: string;
  parentContact: string;
  periodCardName: string;
  /** 1 in use, 2 closed. */
  status: 1 | 2;
  use_status: CardUse;
  subject?: string;
  teacherNames?: string[];
  schedulingDateStart?: string;
  schedulingDateEnd?: string;
  buyPeriod?: number;
  presentPeriod?: number;
  consumedBuyPeriod?: number;
  rollOutTotalPeriod?: number;
  consumedPresentPeriod?: number;
  normalPeriod?: number;
  lockedPeriod?: number;
  residueBuyPeriod?: number;
  residuePresentPeriod?: number;
}

/** How lessons are planned and paid for with a card. */
export interface PeriodSnapShot {
  roleName?: string;
  roleMin?: number;
  roleMax?: number;
  /** Who plans: 1 the student's owner, 2 the parent's owner, 3 the teacher, 4 the parent. */
  schedulePerson?: number;
  /** Minutes of a lesson. */
  durationUnit?: number;
  /** Lessons that are planned at once. */
  scheduleUnit?: number;
  scheduleDateStart?: string;
  scheduleDateEnd?: string;
  consumeUnit?: number;
  /** When hours are locked: 1 once bought, 2 once planned, 3 with the teaching plan, 4 when they are used. */
  clockType?: number;
}

/** Hours that one order or one transfer brought onto a card. */
export interface PeriodLibraryRecord {
  id: string;
  /** The number of the order that bought them. */
  sn?: string;
  /** 0 an order, 1 a transfer. */
  sourceType?: 0 | 1;
  periodCardName: string;
  subject?: string;
  buyPeriod?: number;
  consumedBuyPeriod?: number;
  rollOutTotalPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  periodDateStart?: string;
  periodDateEnd?: string;
  status: PeriodStatus;
  ownerName?: string;
  grade?: string;
  /** 1 where only the whole order is refunded. */
  serie?: 0 | 1;
  /** 0 where the hours may move to another card. */
  multiClass?: 0 | 1;
  /** A class may be refunded by itself. */
  visible?: boolean;
}
