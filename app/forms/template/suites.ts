import { ComponentName } from './ComponentName';
import { constant } from './constant';
import {
  ComponentSettings,
  ControlLibrarySettings,
  type SettingsClass,
  settingsOf,
  type TemplateItem,
  type TemplateProps,
} from './settings';

const { Input, NumberInput, Select, DatePicker, Contact, Address } = ControlLibrarySettings;

const Group = settingsOf(ComponentName.GROUP, () => ({ label: '分组' }));

/** A sub-field; its alias is its key in the suite's value. */
type SubField = [kind: SettingsClass, label: string, alias: string, extra?: { options?: object[]; children?: SubField[] }];

const build = (id: string | undefined, fields: SubField[]): TemplateItem[] =>
  fields.map(([Kind, label, alias, { children, ...extra } = {}]) => {
    const below = children && { children: build(id, children) };
    return new Kind({ id, label, alias, ...extra, ...below });
  });

const suiteOf = (componentName: ComponentName, fields: SubField[], defaults: () => TemplateProps = () => ({})) =>
  class extends ComponentSettings {
    readonly componentName = componentName;
    readonly props: TemplateProps;
    readonly children: TemplateItem[];

    constructor(props?: TemplateProps) {
      super();
      this.props = { ...defaults(), ...props };
      this.children = build(this.props.id, fields);
    }
  };

const Recommendation = suiteOf(
  ComponentName.RECOMMENDATION,
  [
    [Input, '家长姓名', 'parentName'],
    [Input, '家长联系方式', 'parentContact'],
    [Input, '学员姓名', 'studentName'],
    [Contact, '推荐人', 'referrer'],
    [Contact, '提交人', 'submitter'],
  ],
  () => ({ validDays: 3 }),
);

const periodCard: SubField[] = [
  [Input, '课时卡编号', 'id'],
  [Input, '退费科目', 'name'],
  [NumberInput, '退费课时', 'period'],
];

const RefundApprove = suiteOf(ComponentName.REFUND_APPROVE, [
  [Input, '学员姓名', 'studentName'],
  [Input, '订单编号', 'orderId'],
  [NumberInput, '订单课时', 'orderPeriod'],
  [NumberInput, '订单金额', 'orderAmount'],
  [Input, '订单签约时间', 'orderTime'],
  [Input, '订单签约人', 'orderSubmitter'],
  [Group, '退费区域', 'refundPeriodCardList', { children: periodCard }],
  [NumberInput, '合计退费课时', 'refundPeriod'],
  [NumberInput, '合计退费金额', 'refundAmount'],
  [Contact, '提交人', 'refundSubmitter'],
  [Input, '退费原因', 'reason'],
]);

const Entry = suiteOf(ComponentName.ENTRY, [
  [Contact, '申请人', 'applicant'],
  [Input, '联系方式', 'contact'],
  [DatePicker, '入职日期', 'entryDate'],
]);

const Resignation = suiteOf(
  ComponentName.RESIGNATION,
  [
    [Contact, '申请人', 'applicant'],
    [Input, '入职日期', 'entryDate'],
    [DatePicker, '预计离职日期', 'scheduledResignationDate'],
    [Input, '离职原因', 'reason'],
  ],
  () => ({ reasonOptions: [...constant.RESIGNATION_REASON] }),
);

const Adjustment = suiteOf(ComponentName.ADJUSTMENT, [[DatePicker, '补卡时间', 'adjustmentTime']]);

const Leave = suiteOf(
  ComponentName.LEAVE,
  [
    [Select, '请假类型', 'type', { options: constant.LEAVE_TYPE_OPTIONS }],
    [DatePicker, '开始时间', 'startTime'],
    [DatePicker, '结束时间', 'endTime'],
    [Select, '时长单位', 'durationUnit', { options: constant.DURATION_UNIT_OPTIONS }],
    [NumberInput, '时长', 'duration'],
  ],
  () => ({ limitEnabled: true, limitDay: 5 }),
);

const trip: SubField[] = [
  [Select, '交通工具', 'transportation', { options: constant.TRANSPORTATION_TYPE_OPTIONS }],
  [Select, '单程往返', 'travelType', { options: constant.TRAVEL_TYPE_OPTIONS }],
  [Address, '出发城市', 'departure'],
  [Address, '目的城市', 'destination'],
  [DatePicker, '开始时间', 'startTime'],
  [DatePicker, '结束时间', 'endTime'],
  [NumberInput, '时长', 'duration'],
];

const Travel = suiteOf(
  ComponentName.TRAVEL,
  [
    [Input, '出差事由', 'reason'],
    [Group, '行程', 'travelList', { children: trip }],
    [Contact, '同行人', 'partners'],
    [NumberInput, '合计出差时长', 'duration'],
  ],
  () => ({ durationUnit: constant.DURATION_UNIT.DAY }),
);

const StudentLeave = suiteOf(ComponentName.STUDENT_LEAVE, [
  [Contact, '任课老师', 'leaveTeacher'],
  [Contact, '学员负责人', 'studentManager'],
  [Contact, '家长负责人', 'parentManager'],
]);

const Lecture = suiteOf(ComponentName.LECTURE, []);

export const FinanceSuiteSettings = Object.freeze({ Recommendation, RefundApprove });
export const PersonnelSuiteSettings = Object.freeze({ Entry, Resignation, Adjustment, Leave, Travel });
export const ParentSuiteSettings = Object.freeze({ StudentLeave });
export const DatabaseSettings = Object.freeze({ Lecture });
