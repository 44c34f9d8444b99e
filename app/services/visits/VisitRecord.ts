export const visitPurposes: Record<number, string> = {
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

/** The same, as a parent's own records word it. */
export const ParentVisitPurpose: Record<number, string> = { ...visitPurposes, 10: '其他' };

/** Who comes to the appointment. */
export const escortTypes: Record<number, string> = {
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

export const visitStatusNames: Record<number, string> = {
  [VisitListType.reservation]: '预约',
  [VisitListType.visit]: '到访',
  [VisitListType.miss]: '爽约',
};

/** A parent's appointment, and what became of it. */
export interface VisitRecord {
  id: string;
  status?: VisitListType;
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

/** The same as a parent's own lists and details have it. */
export interface ParentVisitRecord extends VisitRecord {
  gender?: 0 | 1;
  /** The consultation plan that was filled in for it. */
  approveId?: string;
  /** 1 if the user may add the plan, change the appointment or mark it as missed. */
  visibleAlter?: 0 | 1;
  visibleRevisit?: 0 | 1;
  visibleAbsent?: 0 | 1;
}
