import type { TemplateItem } from '../../template/settings';
import { formatAmount, formatDate, formatTime } from '../formatters';
import { listOf, namesOf, recordOf, textOf } from '../shapes';
import type { SuiteProps } from './personnelViews';
import { groupsOf, SuiteRows } from './SuiteRows';

export function RefundApproveShowView({ value, formId }: SuiteProps & { formId: string }) {
  const refund = recordOf(value);
  const { refundSubmitter } = refund;
  return (
    <SuiteRows
      rows={[
        ['提交人', Array.isArray(refundSubmitter) ? namesOf(refundSubmitter) : textOf(refundSubmitter)],
        ['学员姓名', textOf(refund.studentName)],
        ['订单编号', textOf(refund.orderId)],
        ['订单课时', textOf(refund.orderPeriod)],
        ['订单金额', formatAmount(refund.orderAmount)],
        ['订单签约时间', formatTime(refund.orderTime)],
        { line: '退费区域' },
        ...groupsOf(listOf(refund.refundPeriodCardList).map(recordOf), ({ id, name, period }) => [
          ['课时卡编号', textOf(id)],
          ['退费科目', textOf(name)],
          ['退费课时', textOf(period)],
        ]),
        { line: '' },
        ['合计退费课时', textOf(refund.refundPeriod)],
        ['合计退费金额', formatAmount(refund.refundAmount)],
        ['订单签约人', textOf(refund.orderSubmitter)],
        ['退费单号', formId],
        { line: '实收金额' },
        ['退款金额', formatAmount(refund.refundAmount)],
        { line: '退款原因' },
        ['退款原因', textOf(refund.reason)],
      ]}
    />
  );
}

export function RecommendationShowView({ value, formId, settings }: SuiteProps & { formId: string; settings: Partial<TemplateItem> }) {
  const { parentName, parentContact, studentName, referrer, submitter } = recordOf(value);
  return (
    <SuiteRows
      rows={[
        ['家长姓名', textOf(parentName)],
        ['家长联系方式', textOf(parentContact)],
        ['学员姓名', textOf(studentName)],
        ['推荐人', namesOf(referrer)],
        ['提交人', namesOf(submitter)],
        ['推荐单编号', formId],
        ['推荐单有效期', `${textOf(settings.props?.validDays)}天`],
      ]}
    />
  );
}

const managersOf = (managers: unknown) => (Array.isArray(managers) ? namesOf(managers) : '暂无');

export function StudentLeaveShowView({ value }: SuiteProps) {
  const leave = recordOf(value);
  return (
    <SuiteRows
      rows={[
        ['请假学员姓名', namesOf(leave.leaveStudent)],
        ['请假日期', formatDate(leave.leaveDate)],
        ['请假时段', `${textOf(leave.leaveTimeStart)}-${textOf(leave.leaveTimeEnd)}`],
        ['请假科目', textOf(leave.leaveClassName)],
        ['请假课时卡名称', textOf(leave.leavePeriodCardName)],
        ['任课教师', namesOf(leave.leaveTeacher)],
        ['学员负责人', managersOf(leave.studentManager)],
        ['家长负责人', managersOf(leave.parentManager)],
      ]}
    />
  );
}
