import { getComponentSettings } from '../../../app/forms/template/componentsInfo';
import type { TemplateItem, TemplateProps } from '../../../app/forms/template/settings';

/** A form that an institution has set up on its computers. */
export interface FormTemplate {
  id: string;
  tenantId: string;
  name: string;
  items: TemplateItem[];
}

/** Forms that everybody may fill in at any time; the others belong to a record. */
export const workForms = [
  'form-leave',
  'form-adjustment',
  'form-entry',
  'form-resignation',
  'form-travel',
  'form-recommendation',
  'form-expense',
  'form-purchase',
  'form-activity',
  'form-handover',
];

/** Forms with a code on the sandbox's page. */
export const scannedForms = ['form-expense', 'form-leave', 'form-activity', 'form-handover'];

/** The forms of each kind of record. */
export const recordForms: Record<string, string[]> = {
  MyCustomerTrackRecord: ['form-follow-up', 'form-visit-home', 'form-trial-lesson'],
  MyCustomerConsultationRecord: ['form-consultation'],
  MyCustomerCallRecord: ['form-follow-up'],
  MyStudentVisit: ['form-maintain'],
  MyStudentParentMeet: ['form-maintain', 'form-parents-meeting'],
  OrdersAuditManageRefund: ['form-refund'],
  PeriodCardAuditManageRefund: ['form-refund', 'form-card-refund'],
  MyCustomerConsultationPlan: ['form-plan', 'form-study-plan'],
  MyVisitConsultationPlan: ['form-consultation'],
};

type Entry = [kind: string, id: string, props?: TemplateProps];

const template = (id: string, name: string, ...entries: Entry[]): FormTemplate => ({
  id,
  tenantId: 't1',
  name,
  items: entries.map(([kind, entry, props]) => getComponentSettings(kind, { id: entry, ...props })),
});

const reason: Entry = ['Textarea', 'remark', { label: '补充说明', required: false, count: 200 }];
const pictures = (label: string): Entry => ['VkImagePicker', 'pictures', { label, required: false }];

/** Every control, and the two suites that choose their persons in pickers of their own. */
const allControls: Entry[] = [
  ['VkDescription', 'about', { description: '请如实填写，提交后由校长审批。', url: 'www.example.com' }],
  ['Input', 'title', { label: '活动名称' }],
  ['NumberInput', 'people', { label: '参加人数', integer: true, numberRange: true, minValue: '1', maxValue: '500', unit: '人' }],
  ['Textarea', 'plan', { label: '活动方案' }],
  ['VkSelect', 'kind', { label: '活动类型', options: ['校内', '校外', '线上'] }],
  ['VkMultiSelect', 'subjects', { label: '涉及学科', options: ['语文', '数学', '英语', '物理'] }],
  ['VkDropDown', 'grade', { label: '年级', options: ['小学', '初中', '高中'] }],
  ['VkDate', 'deadline', { label: '报名截止', type: 'date' }],
  ['VkDateRange', 'period', { label: ['活动开始', '活动结束'], calcDuration: true }],
  ['VkSplitLine', 'split', { label: '地点与费用' }],
  ['VkAddress', 'address', { label: '集合地点' }],
  ['VkLocation', 'location', { label: '现场定位', required: false }],
  ['VkAmount', 'fee', { label: '每人费用(元)' }],
  ['VkCalculate', 'total', { label: '费用合计', formula: [{ id: 'people' }, '*', { id: 'fee' }] }],
  ['VkImagePicker', 'photos', { label: '场地照片' }],
  ['VkAnnex', 'letter', { label: '家长通知书', required: false }],
  ['VkContact', 'helpers', { label: '带队老师' }],
  ['VkDepartment', 'departments', { label: '参加部门' }],
];

const suites: Entry[] = [
  ['Leave', 'leave'],
  ['Adjustment', 'adjustment'],
  ['Entry', 'entry'],
  ['Resignation', 'resignation'],
  ['Travel', 'travel'],
  ['Recommendation', 'recommendation'],
  ['RefundApprove', 'refund'],
  ['StudentLeave', 'studentLeave'],
  ['Lecture', 'lecture'],
];

export const createFormTemplates = () => [
  template('form-leave', '请假申请', suites[0], reason, pictures('证明材料')),
  template('form-adjustment', '补卡申请', suites[1], reason),
  template('form-entry', '入职申请', suites[2], reason),
  template('form-resignation', '离职申请', suites[3], reason),
  template('form-travel', '出差申请', suites[4]),
  template('form-recommendation', '推荐单', suites[5]),
  template('form-refund', '退费申请', suites[6], reason, pictures('家长签字')),
  template('form-card-refund', '课时卡退费申请', suites[6]),
  template('form-student-leave', '学员请假', suites[7]),
  template('form-lecture', '上传讲义', suites[8]),
  template(
    'form-expense',
    '费用报销',
    ['Input', 'subject', { label: '报销事由' }],
    ['VkSelect', 'kind', { label: '费用类型', options: ['教学用品', '交通', '招待', '其他'] }],
    ['VkAmount', 'amount', { label: '报销金额(元)' }],
    pictures('票据'),
    reason,
  ),
  template(
    'form-purchase',
    '采购申请',
    ['Input', 'goods', { label: '采购物品' }],
    ['VkAmount', 'price', { label: '单价(元)', upper: false }],
    ['NumberInput', 'count', { label: '数量', integer: true }],
    ['VkCalculate', 'total', { label: '合计', formula: [{ id: 'price' }, '*', { id: 'count' }] }],
  ),
  template('form-activity', '活动申请', ...allControls, suites[2], suites[5]),
  template('form-everything', '字段大全', ...allControls, ...suites),
  template(
    'form-maintain',
    '学员维护记录',
    ['VkSelect', 'way', { label: '沟通方式', options: ['电话', '面谈', '微信'] }],
    ['Textarea', 'content', { label: '沟通内容' }],
  ),
  template('form-parents-meeting', '家长会记录', ['Textarea', 'content', { label: '会议内容' }], pictures('现场照片')),
  template(
    'form-follow-up',
    '电话跟进记录',
    ['VkSelect', 'mood', { label: '家长意向', options: ['很有兴趣', '再考虑', '没有兴趣'] }],
    ['Textarea', 'content', { label: '跟进内容' }],
    ['VkDate', 'next', { label: '下次联系', required: false }],
  ),
  template('form-visit-home', '家访记录', ['VkAddress', 'address', { label: '地址' }], ['Textarea', 'content', { label: '家访内容' }]),
  template('form-trial-lesson', '试听反馈', ['Input', 'lesson', { label: '试听课程' }], ['Textarea', 'content', { label: '家长反馈' }]),
  template(
    'form-consultation',
    '咨询记录',
    ['VkMultiSelect', 'subjects', { label: '咨询学科', options: ['语文', '数学', '英语', '物理'] }],
    ['Textarea', 'content', { label: '咨询内容' }],
  ),
  template(
    'form-plan',
    '咨询预案',
    ['VkMultiSelect', 'subjects', { label: '咨询学科', options: ['语文', '数学', '英语', '物理'] }],
    ['Textarea', 'content', { label: '咨询要点' }],
  ),
  template('form-study-plan', '学习规划预案', ['Textarea', 'content', { label: '规划思路' }]),
  template(
    'form-handover',
    '工作交接',
    ['VkContact', 'successor', { label: '接手人', required: true, multiple: false }],
    ['Textarea', 'content', { label: '交接内容' }],
  ),
];
