/** The states of a person's day, as the platform names them. */
export enum AttendanceStatusKey {
  normal = 'normal',
  late = 'late',
  field = 'field',
  leaveEarly = 'leaveEarly',
  lackCard = 'lackCard',
  noAttendance = 'noAttendance',
  noPlanCount = 'noPlanCount',
  rest = 'rest',
  absenteeism = 'absenteeism',
  haveAttendanceCount = 'haveAttendanceCount',
  /** Came on a day without a shift. */
  noPlanCard = 'noPlanCard',
  /** Came on a day off. */
  restCard = 'restCard',
}

type Texts = Record<string, string | undefined>;

const BLUE = '#17AAFF';
const ORANGE = '#F5A623';
const GREEN = '#5FC329';

export const SignTagsText: Texts = {
  normal: '正常',
  haveAttendance: '已出勤',
  noAttendance: '未出勤',
  late: '迟到',
  leaveEarly: '早退',
  lackCard: '缺卡',
  field: '外勤',
  absenteeism: '旷工',
  rest: '休息',
};

export const SignTagsColor: Texts = {
  normal: BLUE,
  haveAttendance: BLUE,
  noAttendance: ORANGE,
  late: ORANGE,
  leaveEarly: ORANGE,
  lackCard: ORANGE,
  field: GREEN,
  absenteeism: ORANGE,
  rest: BLUE,
};

const inLists: Texts = {
  normal: '正常',
  late: '迟到',
  field: '外勤',
  leaveEarly: '早退',
  lackCard: '缺卡',
  noAttendance: '未出勤',
  noPlanCount: '未排班',
  rest: '休息',
  absenteeism: '旷工',
};

const onChips: Texts = {
  haveAttendanceCount: '全部',
  normal: '正常',
  late: '迟到',
  lackCard: '缺卡',
  restCard: '休息',
  noPlanCard: '未排班',
  field: '外勤',
  leaveEarly: '早退',
};

/** A state that the persons of a day can be narrowed to. */
export interface StatusLabel {
  status: AttendanceStatusKey;
  checked: boolean;
  name: string;
  total: number;
}

export const AttendanceStatusLabels = {
  getStatusDatas: (keys: string[] = []) => keys.flatMap((key) => inLists[key] ?? []),

  /** A chip for each state that somebody is in, in the order of the record. */
  getStatusLabel: (counts: Partial<Record<AttendanceStatusKey, number>> = {}): StatusLabel[] =>
    (Object.entries(counts) as [AttendanceStatusKey, number][])
      .filter(([status, total]) => onChips[status] && total)
      .map(([status, total]) => ({
        status,
        checked: status === AttendanceStatusKey.haveAttendanceCount,
        name: `${onChips[status]}(${total})`,
        total,
      })),
};

/** The states of a person as one text. */
export const statusText = (keys?: string[]) => AttendanceStatusLabels.getStatusDatas(keys).join('、');
