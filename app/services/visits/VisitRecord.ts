/** What a visit is for, by the code that is stored. */
export const VisitPurpose: Record<number, string> = {
  1: '学科分析',
  2: '试卷分析',
  3: '了解咨询',
  4: '报名',
  5: '参加公开课',
  6: '参加讲座',
  7: '参加校区活动',
  8: '学习风格测评',
  9: '点睛课',
  10: '其它',
};

/** The same purposes, as a parent's own records word them. */
export const ParentVisitPurpose: Record<number, string> = { ...VisitPurpose, 10: '其他' };

/** The purpose that people describe in their own words. */
export const OTHER_PURPOSE = 10;

const OTHER = `${VisitPurpose[OTHER_PURPOSE]}-`;

/** A purpose with what was typed about it. */
export const purposeText = (purpose?: number, typed?: string): string | undefined =>
  purpose === OTHER_PURPOSE && typed ? OTHER + typed : VisitPurpose[purpose!];

/** What was typed, taken out of the text that shows it. */
export const typedPurpose = (shown = '') => shown.slice(OTHER.length);

/** Who comes to the appointment. */
export const EscortType: Record<number, string> = {
  1: '学员单独',
  2: '父亲单独',
  3: '母亲单独',
  4: '父亲陪伴',
  5: '母亲陪伴',
  6: '父母陪伴',
  7: '父母单独',
  8: '其他陪伴',
};

export enum VisitListType {
  reservation = 1,
  visit,
  miss,
}

/** How long ago a parent came the last time. The platform decides who is meant. */
export const LastVisitInterval = {
  firstTime: '首次到访',
  weekTime: '7天之内',
  halfMonth: '8-15天',
  month: '16-30天',
  monthAfter: '31天以上',
};

export const visitStatusNames: Record<number, string> = {
  [VisitListType.reservation]: '预约',
  [VisitListType.visit]: '到访',
  [VisitListType.miss]: '爽约',
};

/** A parent's appointment, and what became of it. */
export interface VisitRecord {
  id: string;
  pubFamilyId: string;
  pubFamilyName: string;
  phone: string;
  stuName?: string;
  stuSchool?: string;
  stuGender?: 0 | 1;
  stuGrade?: string;
  /** The names of the channel, the inviter and the receptionist. */
  channel?: string;
  inviter?: string;
  receptionist?: string;
  receptionistId?: string;
  escortType?: number;
  visitingPurpose?: number;
  /** Says what the purpose 10 was. */
  visitingPurposeRecord?: string;
  promiseDateTime?: string;
  arrivedDateTime?: string;
  createdAt?: string;
  signStatus?: 0 | 1 | boolean;
  visitCount?: number;
  /** Days since the previous visit. Negative if there was none. */
  lastTime?: number;
}

/** The same as its inviter sees it. */
export interface MyVisitRecord extends Omit<VisitRecord, 'visitingPurposeRecord' | 'receptionistId'> {
  /** The consultation plan that was filled in for it. */
  approveId?: string;
  /** 1 if the user may add the plan, change the appointment or mark it as missed. */
  visibleAlter?: 0 | 1;
  visibleRevisit?: 0 | 1;
  visibleAbsent?: 0 | 1;
}

/** The same as a parent's own lists and details have it. */
export interface ParentVisitRecord extends Omit<MyVisitRecord, 'stuGender' | 'signStatus' | 'visitCount' | 'lastTime'> {
  status: VisitListType;
  /** The child's. */
  gender?: 0 | 1;
}
