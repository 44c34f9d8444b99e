import { verifyStaffStatus } from '../../../services/calls/callSeat';
import { PersonnelApi } from '../../../services/personnel/PersonnelApi';

export enum PersonnelDetectionItemCheckStatus {
  done = 0,
  auto = 1,
  todo = 2,
}

export interface Box {
  subTitle: string;
  /** Asks whether something is left to hand over. Without it the platform sees to it by itself. */
  check?: (userId: string) => Promise<unknown>;
  generateContent: (isClear: boolean) => string;
}

interface Panel {
  title: string;
  boxes: Box[];
}

/** What has to be handed over before somebody leaves, and what happens then. */
export const panels: Panel[] = [
  {
    title: '管理权限',
    boxes: [
      {
        subTitle: '管理员权限',
        check: PersonnelApi.departureDetectionPermissions,
        generateContent: (isClear) => `离职时${isClear ? '无' : '存在'}待交接的管理员权限`,
      },
    ],
  },
  {
    title: '审批',
    boxes: [
      {
        subTitle: '审批单',
        check: PersonnelApi.departureDetectionApproval,
        generateContent: (isClear) => `离职时${isClear ? '无' : '存在'}待处理的审批单`,
      },
    ],
  },
  {
    title: '客户管理',
    boxes: [
      {
        subTitle: '我的家长',
        check: PersonnelApi.departureDetectionFamily,
        generateContent: (isClear) => (isClear ? '负责及共享的家长已交接完毕' : '存在负责及共享的家长'),
      },
      {
        subTitle: '我的学员',
        check: PersonnelApi.departureDetectionStudent,
        generateContent: (isClear) => (isClear ? '负责的学员已交接完毕' : '存在负责的学员'),
      },
    ],
  },
  {
    title: '教学管理',
    boxes: [
      {
        subTitle: '我的课程',
        check: PersonnelApi.departureDetectionCourse,
        generateContent: (isClear) => `${isClear ? '无' : '存在'}待处理的课程（包含未上课、未下课、未消课）`,
      },
      {
        subTitle: '班组管理',
        check: PersonnelApi.departureDetectionTeacher,
        generateContent: (isClear) => (isClear ? '该员工是教师的班组已转接完毕' : '存在该员工是教师的班组'),
      },
    ],
  },
  {
    title: '子机构运营配置',
    boxes: [
      {
        subTitle: '外呼号码',
        check: verifyStaffStatus,
        generateContent: (isClear) => `该员工离职后${isClear ? '不会' : '会'}影响企业后台管理`,
      },
    ],
  },
  { title: '组织架构', boxes: [{ subTitle: '组织信息', generateContent: () => '退出组织架构' }] },
  { title: '智能办公', boxes: [{ subTitle: '工作台', generateContent: () => '无法访问机构工作台' }] },
];
