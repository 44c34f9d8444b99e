import dayjs from 'dayjs';
import { dayAt } from '../parents/history';

/** What the seeded records have in their fields, by the id of the field. */
export type Filled = Record<string, any>;

export const certificate = '/files/approvals/certificate.jpg';
export const receipt = '/files/approvals/receipt.jpg';
export const hall = '/files/approvals/hall.jpg';

const chen = [{ userId: 'u0005', name: '陈思雨' }];
const song = [{ userId: 'u0024', name: '宋明哲' }];

export const sickLeave: Filled = {
  leave: { type: 2, startTime: dayAt(1, 9), endTime: dayAt(2, 18), duration: 16, durationUnit: 0 },
  remark: '感冒发烧，医生建议休息两天。这两天的课已和郭老师换好。',
  pictures: [{ url: certificate }, { url: receipt }],
};

export const correction: Filled = { adjustment: { adjustmentTime: dayAt(-7, 8) }, remark: '早上带学生早读，忘记打卡。' };

const cityOf = (province: string, city: string, prefecture = '') => ({ province, city, prefecture });

export const trip: Filled = {
  travel: {
    reason: '参加全国教学研讨会，并走访两所合作学校',
    travelList: [
      {
        transportation: 1,
        travelType: 'oneWay',
        departure: cityOf('北京市', '北京市', '朝阳区'),
        destination: cityOf('江苏省', '南京市', '玄武区'),
        startTime: dayAt(8, 0),
        endTime: dayAt(9, 0),
        duration: 2,
      },
      {
        transportation: 0,
        travelType: 'roundTrip',
        departure: cityOf('江苏省', '南京市', '玄武区'),
        destination: cityOf('广东省', '深圳市'),
        startTime: dayAt(10, 0),
        endTime: dayAt(11, 0),
        duration: 1.5,
      },
    ],
    duration: 3.5,
    partners: [
      { userId: 'u0003', name: '张晓慧' },
      { userId: 'u0010', name: '吴昊天' },
    ],
  },
};

export const recommendation: Filled = {
  recommendation: {
    parentName: '李建军',
    parentContact: '13900139100',
    studentName: '李子涵',
    referrer: [{ userId: 'u0012', name: '孙浩' }],
    submitter: [{ userId: 'u0011', name: '徐丽娜' }],
  },
};

export const refund: Filled = {
  refund: {
    studentName: '王梓轩',
    orderId: '202609120018',
    orderPeriod: 40,
    orderAmount: 1199500,
    orderTime: '2026/09/12 15:20',
    orderSubmitter: '孙浩',
    refundPeriodCardList: [
      { id: 'KS20260912001', name: '初三数学', period: 12 },
      { id: 'KS20260912002', name: '初三物理', period: 6 },
    ],
    refundPeriod: 18,
    refundAmount: 539775,
    refundSubmitter: [{ userId: 'u0012', name: '孙浩' }],
    reason: '全家搬到外地，无法继续上课。',
  },
  remark: '已和家长当面确认。',
  pictures: [{ url: receipt }],
};

export const entry: Filled = { entry: { applicant: song, contact: '13800138024', entryDate: dayAt(3, 0) } };

export const resignation: Filled = {
  resignation: {
    applicant: chen,
    entryDate: '2023-08-31T16:00:00.000Z',
    scheduledResignationDate: dayAt(30, 0),
    reason: '家庭原因',
  },
};

export const studentLeave: Filled = {
  studentLeave: {
    leaveStudent: [{ userId: 's1', name: '张一诺' }],
    leaveDate: dayAt(1, 0),
    leaveTimeStart: '18:30',
    leaveTimeEnd: '20:00',
    leaveClassName: '数学',
    leavePeriodCardName: '初三数学一对一',
    leaveTeacher: chen,
    studentManager: [{ userId: 'u0012', name: '孙浩' }],
    parentManager: [],
  },
};

const file = (id: string, name: string, size: number) => ({
  id,
  name: `${name}.docx`,
  suffix: 'docx',
  category: '1',
  size,
  url: [`/files/approvals/${id}.docx`],
});

export const lecture: Filled = {
  lecture: {
    grade: '初三',
    subject: '数学',
    version: '人教版',
    student: '2',
    dataName: '二次函数专题',
    year: '2026',
    lectureType: 0,
    lecture: [file('lecture-1', '二次函数的图象与性质（教师版）', 482_000), file('lecture-2', '二次函数练习题', 96_000)],
  },
};

export const expense: Filled = {
  subject: '购买期中复习资料',
  kind: '教学用品',
  amount: { money: '1286.50', upper: true },
  pictures: [{ url: receipt }],
  remark: '共四十二套，发票抬头为学校全称。',
};

const activityDay = dayjs(dayAt(19, 0)).format('YYYY/MM/DD');

export const activity: Filled = {
  about: '请如实填写，提交后由校长审批。 www.example.com',
  title: '科技馆研学活动',
  people: '42',
  plan: '上午参观力学与光学展厅，下午分组完成学习单。\n每组由一位老师带队，十二点在一层餐厅集合用餐。',
  kind: '校外',
  subjects: ['数学', '物理'],
  grade: '初中',
  deadline: dayAt(10, 0),
  period: [`${activityDay} 08:30`, `${activityDay} 16:30`, '8小时'],
  split: 'solid',
  address: { province: '北京市', city: '北京市', prefecture: '朝阳区', detailLocal: '北辰东路5号，科技馆西门' },
  location: { address: '北京市朝阳区北辰东路5号', latitude: 40.0053, longitude: 116.3987 },
  fee: { money: '65', upper: true },
  total: 2730,
  photos: [{ url: hall }, { url: certificate }, { url: receipt }],
  letter: [{ url: receipt, name: '致家长的一封信（科技馆研学活动安全须知）.jpg', size: 1_572_864, uid: 1 }],
  helpers: [
    { userId: 'u0004', name: '刘洋' },
    { userId: 'u0009', name: '周婷' },
  ],
  departments: [{ id: 't1-o-4', name: '教学部' }],
};

export const everything: Filled = {
  ...activity,
  ...sickLeave,
  ...correction,
  ...entry,
  ...resignation,
  ...trip,
  ...recommendation,
  ...refund,
  ...studentLeave,
  ...lecture,
};
