const optionsOf = <Value extends string | number>(labels: Record<Value, string>, values: Value[]) =>
  values.map((value) => ({ label: labels[value], value }));

/** The values of a numeric enumeration, which also has its names as values. */
const numbersOf = <Value extends number>(names: Record<string, string | Value>) =>
  Object.values(names).filter((value) => typeof value === 'number') as Value[];

const INPUT_FORMAT = {
  NONE: 'none',
  ZIP: 'zip',
  EMAIL: 'email',
  ZH: 'zh',
  ZH_NAME: 'zhName',
  URL: 'url',
  PHONE: 'phone',
  MOBILE_PHONE: 'mobilePhone',
  TELEPHONE: 'telephone',
  ID_CARD: 'idCard',
  MONEY: 'money',
  DATE: 'date',
  NUMBER: 'number',
  INTEGER: 'integer',
  FLOATING_NUMBER: 'floatingNumber',
  TWO_TIMES: 'twoTimes',
  THREE_TIMES: 'threeTimes',
  FOUR_TIMES: 'fourTimes',
} as const;

export type InputFormat = (typeof INPUT_FORMAT)[keyof typeof INPUT_FORMAT];

const formatLabels: Record<InputFormat, string> = {
  none: '无',
  zip: '邮编',
  email: '邮箱',
  zh: '中文',
  zhName: '姓名',
  url: '网址',
  phone: '电话号码',
  mobilePhone: '手机号码',
  telephone: '固话',
  idCard: '身份证',
  money: '金额',
  date: '日期',
  number: '数字',
  integer: '整数',
  floatingNumber: '小数',
  twoTimes: '2的倍数',
  threeTimes: '3的倍数',
  fourTimes: '4的倍数',
};

enum DATE_TYPE {
  DATETIME = 'datetime',
  DATE = 'date',
}

enum DATE_LIMIT_TYPE {
  TODAY = 1,
  BEFORE,
  AFTER,
  RANGE,
}

enum ADDRESS_TYPE {
  DETAIL_ADDR = 'detailAddr',
  SIMPLE_ADDR = 'simpleAddr',
}

enum ANNEX_FORMAT {
  WORD = 'word',
  PDF = 'pdf',
  EXCEL = 'excel',
  PPT = 'ppt',
}

enum SPLIT_LINE_TYPE {
  NONE = 'none',
  DOTTED = 'dotted',
  SOLID = 'solid',
  BOLD = 'bold',
}

enum CONTACT_TYPE {
  DEP = 'dep',
}

enum DEPARTMENT_TYPE {
  ORG = 'org',
  GROUP = 'group',
}

enum DURATION_UNIT {
  HOUR,
  DAY,
}

enum TRAVEL_TYPE {
  ONE_WAY = 'oneWay',
  ROUND_TRIP = 'roundTrip',
}

enum LEAVE_TYPE {
  ANNUAL_LEAVE,
  PERSONAL_LEAVE,
  SICK_LEAVE,
  MATERNITY_LEAVE,
  PATERNITY_LEAVE,
  WEDDING_LEAVE,
  FUNERAL_LEAVE,
}

const leaveLabels: Record<LEAVE_TYPE, string> = ['年假', '事假', '病假', '产假', '陪产假', '婚假', '丧假'];

const countedInHours = [LEAVE_TYPE.PERSONAL_LEAVE, LEAVE_TYPE.SICK_LEAVE];

enum TRANSPORTATION_TYPE {
  PLANE,
  TRAIN,
  BUS,
  TAXI,
  OTHERS,
}

enum STU_TYPE {
  FOUNDATION_STU,
  SYNCHRONIZE_STU,
  GOOD_STU,
  EXCELLENT_STU,
}

enum LECTURE_TYPE {
  TEXT_LECTURE,
  VIDEO_LECTURE,
}

/** What the props of templates and the values of suites can be, with the options to choose them from. */
export const constant = Object.freeze({
  INPUT_FORMAT,
  INPUT_FORMAT_OPTIONS: optionsOf(formatLabels, Object.values(INPUT_FORMAT)),
  DATE_TYPE,
  DATE_LIMIT_TYPE,
  ADDRESS_TYPE,
  ANNEX_FORMAT,
  ANNEX_FORMAT_OPTIONS: Object.values(ANNEX_FORMAT).map((value) => ({ label: value as string, value })),
  SPLIT_LINE_TYPE,
  CONTACT_TYPE,
  DEPARTMENT_TYPE,
  DURATION_UNIT,
  DURATION_UNIT_OPTIONS: optionsOf<DURATION_UNIT>(['小时', '天'], numbersOf(DURATION_UNIT)),
  TRAVEL_TYPE,
  TRAVEL_TYPE_OPTIONS: optionsOf({ oneWay: '单程', roundTrip: '往返' }, Object.values(TRAVEL_TYPE)),
  LEAVE_TYPE,
  LEAVE_TYPE_OPTIONS: optionsOf(leaveLabels, numbersOf(LEAVE_TYPE)).map((option) => ({
    ...option,
    durationUnit: countedInHours.includes(option.value) ? DURATION_UNIT.HOUR : DURATION_UNIT.DAY,
  })),
  RESIGNATION_REASON: ['合同到期不续签', '职业发展', '薪资待遇', '企业管理方式和文化', '家庭原因', '个人原因', '其他'],
  TRANSPORTATION_TYPE,
  TRANSPORTATION_TYPE_OPTIONS: optionsOf<TRANSPORTATION_TYPE>(['飞机', '火车', '客车', '出租车', '其他'], numbersOf(TRANSPORTATION_TYPE)),
  STU_TYPE,
  STU_TYPE_OPTIONS: optionsOf<STU_TYPE>(['预科', '同步', '培优', '拔高'], numbersOf(STU_TYPE)),
  LECTURE_TYPE,
  LECTURE_TYPE_OPTIONS: optionsOf<LECTURE_TYPE>(['文本讲义', '视频讲义'], numbersOf(LECTURE_TYPE)),
});
