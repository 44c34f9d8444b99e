/** Which punches of a day an approved correction has replaced. */
export enum PatchCardStatus {
  DEFAULT,
  GO_PATCH,
  OFF_PATCH,
  ALL_PATCH,
}

export enum PunchStatus {
  noPunch = 'noPunch',
  normal = 'normal',
  late = 'late',
  leaveEarly = 'leaveEarly',
  lackCard = 'lackCard',
}

/** Which punches of a day were made outside every attendance place. */
export enum BeOut {
  NotField,
  morningField,
  afternoonField,
  allField,
}

/** Start and end of work. */
export type SignType = 'go' | 'off';

export enum CardType {
  go,
  off,
}

export interface AttendancePlace {
  poi: string;
  longitude: number;
  latitude: number;
  /** In metres; without it any distance will do. */
  effectiveRange?: number;
}

export enum PlanType {
  work,
  rest,
}

/** Times of day are written HH:mm. */
export interface ShiftPlan {
  id: string;
  planShortName: string;
  planType: PlanType;
  officeTime?: string;
  closingTime?: string;
  breakTime?: string;
  endBreakTime?: string;
  enableFieldPunch?: 0 | 1;
  enableFieldPhoto?: 0 | 1;
  enableFieldRemark?: 0 | 1;
  /** Without one, punches may be made anywhere. */
  placeDto?: AttendancePlace[];
}

export interface PunchAttr {
  poi?: string;
  remark?: string;
  photo?: string[];
  patchCardStatus?: PatchCardStatus;
}

/** One day of one person. */
export interface DaySignData {
  /** The platform's clock when it answered. */
  serverTime: string;
  userName: string;
  url?: string;
  planDto?: ShiftPlan;
  punchInTime?: string;
  punchOutTime?: string;
  startStatus?: PunchStatus;
  endStatus?: PunchStatus;
  /** In minutes, like the next two. */
  lateTime?: number;
  leaveEarlyTime?: number;
  workTime?: number;
  beOut?: BeOut;
  toWorkAttrDto?: PunchAttr;
  afterWorkAttrDto?: PunchAttr;
}

export interface CardDate {
  /** YYYY-MM-DD */
  datetime: string;
  /** The first one is the day's main status. */
  cardTypeList?: string[];
  beOut?: BeOut;
}

export interface MonthSignData {
  userName?: string;
  cardDateDtos?: CardDate[];
}

export type RangeType = 'week' | 'month';

export type StatisticType = 'aveWorkTime' | 'haveAttendance' | 'rest' | 'late' | 'leaveEarly' | 'lackCard' | 'absenteeism' | 'field';

/** The figure of one kind, and the days behind it. */
export interface StatisticDetails {
  statisticalInformation?: string;
  cardRecordDataDetailsDto?: { dateTime: string; timeDay: string }[];
}

/** Without fields for somebody about whom there is nothing to say. */
export interface PersonStatistics {
  userName?: string;
  url?: string;
  cardRecordDetailsDtos?: Partial<Record<StatisticType, StatisticDetails>>;
}
