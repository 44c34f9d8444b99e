import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import type { RouteName } from '../../../services/RouteNames';
import type { Org } from '../../../services/session/TenantEnv';
import { FunctionIds } from './FunctionIds';

type NoticeOrg = Pick<Org, 'id' | 'name'>;

/** The screen that shows what a notice is about. */
export interface NoticeTarget {
  router: RouteName;
  /** Fields that the notice must have for this screen. */
  functionParamKeys?: string[];
  /** More parameters for the screen. They win over those of the notice. */
  otherParam?: object;
  /** Puts what the screen reads from the stores there. */
  prepare?: () => void;
}

const parentList: NoticeTarget = { router: 'ParentTopTab' };
const infoLibrary: NoticeTarget = { router: 'InfoLibTab' };
const studentLibrary: NoticeTarget = { router: 'StuLibTopTab' };
const student: NoticeTarget = { router: 'StuDetailScreen', functionParamKeys: ['stuId'], otherParam: { initialPage: 3 } };
const visits: NoticeTarget = { router: 'MyVisitScreen', otherParam: { initialPage: 0 } };
const classes: NoticeTarget = { router: 'ScheduleClassListScreen' };
const lessons: NoticeTarget = { router: 'DailyScheduleListScreen', functionParamKeys: ['date'] };
const tasks: NoticeTarget = { router: 'MyTaskListScreen', functionParamKeys: ['roleId'], otherParam: { routeFromMessage: true } };

const order = (hideActions: boolean): NoticeTarget => ({
  router: 'MyOrderDetailScreen',
  functionParamKeys: ['orderId', 'type'],
  otherParam: { hideActions },
});
const paidOrder = (hideActions: boolean): NoticeTarget => ({ ...order(hideActions), router: 'MyOrderPaidDetailScreen' });

const approval = (type: FormDetailNavigateType): NoticeTarget => ({
  router: 'AuditDetailScreen',
  functionParamKeys: ['formId', 'tenantId'],
  otherParam: { type },
});

const backlog = (initialPage: number): NoticeTarget => ({ router: 'PersonnelBacklogListScreen', otherParam: { initialPage } });

const attendance = ({ name }: NoticeOrg): NoticeTarget => ({
  router: 'MyAttendanceTab',
  functionParamKeys: ['dateTime'],
  otherParam: { orgName: name },
});

const colleague = ({ id, name }: NoticeOrg): NoticeTarget => ({
  router: 'OfficialStaffDetailScreen',
  functionParamKeys: ['id'],
  prepare: () => StaffCrumbStore.setCrumbs([{ org: { id, name } }]),
});

const staffManagement = ({ id, name }: NoticeOrg): NoticeTarget => ({
  router: 'StaffManageScreen',
  otherParam: { org: { id, name } },
  prepare: () => StaffCrumbStore.setCrumbs([{ org: { id, name } }]),
});

const ON_COMPUTERS = 'on computers';

const targets: Partial<Record<FunctionIds, NoticeTarget | ((org: NoticeOrg) => NoticeTarget) | typeof ON_COMPUTERS>> = {
  [FunctionIds.INFORMATION_ENTRY]: infoLibrary,
  [FunctionIds.STUDENT_INFORMATION_FORGOTTEN]: studentLibrary,
  [FunctionIds.STUDENT_INFORMATION_ENTRY]: studentLibrary,
  [FunctionIds.PARENT_INFORMATION_ABANDONED]: infoLibrary,
  [FunctionIds.PARENT_INFORMATION_TRANSFERRED]: parentList,
  [FunctionIds.PARENT_INFORMATION_ASSIGNED]: parentList,
  [FunctionIds.INFORMATION_NOT_FOLLOW]: parentList,
  [FunctionIds.PARENT_INFORMATION_SHARED]: parentList,
  [FunctionIds.PARENTS_TO_FOLLOW]: parentList,
  [FunctionIds.STUDENT_INFORMATION_ASSIGNED]: { router: 'StuListTopTab' },
  [FunctionIds.STUDENT_SIGN_ORDER]: student,
  [FunctionIds.STUDENT_RENEW_ORDER]: student,
  [FunctionIds.PARENT_VISIT]: visits,
  [FunctionIds.INFORMATION_BACK_LIBRARY]: infoLibrary,
  [FunctionIds.PARENT_APPOINTMENT_VISIT]: visits,
  [FunctionIds.ORDER_IS_CLOSING_TO_STUDENT_OWNER]: order(false),
  [FunctionIds.ORDER_CLOSED_TO_STUDENT_OWNER]: order(false),
  [FunctionIds.ORDER_PAID_TO_STUDENT_OWNER]: paidOrder(false),
  [FunctionIds.ORDER_IS_CLOSING_TO_PARENTS_OWNER]: order(true),
  [FunctionIds.ORDER_CLOSED_TO_PARENTS_OWNER]: order(true),
  [FunctionIds.ORDER_PAID_TO_PARENTS_OWNER]: paidOrder(true),
  [FunctionIds.MY_PENDING]: approval(FormDetailNavigateType.APPROVING),
  [FunctionIds.MINE_APPROVE_AGREE]: approval(FormDetailNavigateType.MINE_APPROVE),
  [FunctionIds.MINE_APPROVE_REFUSE]: approval(FormDetailNavigateType.MINE_APPROVE),
  [FunctionIds.COPY_ME]: approval(FormDetailNavigateType.COPY_ME),
  [FunctionIds.SHARE_ME]: approval(FormDetailNavigateType.SHARE_ME),
  [FunctionIds.CLASS_CARDS_ADDED]: student,
  [FunctionIds.CLASS_CARDS_REFUNDED]: student,
  [FunctionIds.CLASS_CARDS_DEPLETION]: { router: 'PeriodCardDetailScreen', functionParamKeys: ['id'] },
  [FunctionIds.CLASS_NEED_ARRANGE_COURSE]: classes,
  [FunctionIds.COURSE_WILL_EXPIRE]: classes,
  [FunctionIds.COURSE_HAS_EXPIRED]: classes,
  [FunctionIds.ABNORMAL_CLASS_INCREASE]: ON_COMPUTERS,
  [FunctionIds.FAILURE_CLASS_INCREASE]: ON_COMPUTERS,
  [FunctionIds.ABNORMAL_CLASS_TO_NORMAL_CLASS]: ON_COMPUTERS,
  [FunctionIds.NEW_CLASS_NOT_ASSOCIATED_TEACHER]: ON_COMPUTERS,
  [FunctionIds.NEW_CLASS_CAN_CREATED]: ON_COMPUTERS,
  [FunctionIds.ELIMINATE_CLASS_ABNORMAL]: lessons,
  [FunctionIds.TODAY_COURSE_INCREASE]: lessons,
  [FunctionIds.COURSE_IS_DELETED]: lessons,
  [FunctionIds.BATCH_COURSES_ARE_DELETED]: lessons,
  [FunctionIds.CLASS_TODAY]: lessons,
  [FunctionIds.SCHEDULE_CHANGED]: ON_COMPUTERS,
  [FunctionIds.MEMBER_REFUSED]: staffManagement,
  [FunctionIds.MEMBER_AGREE]: colleague,
  [FunctionIds.STAFF_ENROLLMENT_TO_CONFIRM]: backlog(1),
  [FunctionIds.STAFF_RESIGNATION_TO_CONFIRM]: backlog(2),
  [FunctionIds.GO_WORK_FORGET_SIGN]: attendance,
  [FunctionIds.OFF_WORK_FORGET_SIGN]: attendance,
  [FunctionIds.ALL_DAY_FORGET_SIGN]: attendance,
  [FunctionIds.NEW_TASK]: tasks,
  [FunctionIds.TASK_WILL_EXPIRE]: tasks,
  [FunctionIds.SCHEDULE_WILL_EXPIRE]: ON_COMPUTERS,
  [FunctionIds.NEW_SCHEDULE_WILL_BE_ACTIVATED]: ON_COMPUTERS,
  [FunctionIds.CHILDREN_ORG_BIND_SEATING]: ON_COMPUTERS,
  [FunctionIds.CERTIFICATE_WILL_EXPIRE]: ON_COMPUTERS,
  [FunctionIds.CLOUD_DISK_SHARED]: { router: 'CloudDiskListScreen', functionParamKeys: ['id'], otherParam: { type: 4 } },
};

export const undefinedTarget = (functionId = '') => new Error(`类型${functionId}，暂未定义`);

/** Throws an error with a message for the user when the notice has nothing to open. */
export function initRouterConfigs(functionId: string | undefined, org: NoticeOrg): NoticeTarget {
  const target = targets[functionId as FunctionIds];
  if (!target) throw undefinedTarget(functionId);
  if (target === ON_COMPUTERS) throw new Error('手机端不支持显示，请前往电脑端查看');
  return typeof target === 'function' ? target(org) : target;
}

export function checkFunctionParams(functionParamKeys: string[] = [], functionParam: Record<string, unknown> = {}) {
  const missing = functionParamKeys.find((key) => !functionParam[key]);
  if (missing) throw new Error(`${missing}参数错误`);
}
