import { Fragment } from 'react';
import { fenToYuan } from '../../services/utils/money';
import { GreySpacer } from '../../ui/views/GreySpacer';
import { Textarea } from '../controls/Textarea';
import type { Person } from '../controls/VkContact';
import { DynamicForm } from '../DynamicForm';
import { namesOf } from '../record/shapes';
import { ShownRow } from './ShownRow';
import { suite, type SuiteProps } from './suite';

/** Amounts are in fen. */
export interface RefundValue {
  studentName: string;
  orderId: string;
  orderPeriod: number;
  orderAmount: number;
  orderTime: string;
  orderSubmitter: string;
  refundPeriodCardList: { id: string; name: string; period: number }[] | false;
  refundPeriod: number;
  refundAmount: number;
  refundSubmitter: Person[];
  reason: string;
}

const periods = (count?: number) => (count ? `${count}课时` : '');
const yuan = (fen?: number) => (fen ? `${fenToYuan(fen)}元` : '');

function RefundApproveView({ initialValue: record = {}, onChange }: SuiteProps<RefundValue>) {
  const cards = record.refundPeriodCardList || [];
  return (
    <>
      <ShownRow label="提交人" text={namesOf(record.refundSubmitter?.slice(0, 1))} />
      <ShownRow label="学员姓名" text={record.studentName} />
      <ShownRow label="订单编号" text={record.orderId} />
      <ShownRow label="订单课时" text={periods(record.orderPeriod)} />
      <ShownRow label="订单金额" text={yuan(record.orderAmount)} />
      <ShownRow label="订单签约时间" text={record.orderTime} last={!!cards.length} />
      {!!cards.length && <GreySpacer />}
      {cards.map(({ id, name, period }) => (
        <Fragment key={id}>
          <ShownRow label="课时卡编号" text={id} />
          <ShownRow label="退费科目" text={name} />
          <ShownRow label="退费课时" text={periods(period)} last />
          <GreySpacer />
        </Fragment>
      ))}
      <ShownRow label="合计退费课时" text={periods(record.refundPeriod)} />
      <ShownRow label="合计退费金额" text={yuan(record.refundAmount)} />
      <ShownRow label="订单签约人" text={record.orderSubmitter} last />
      <GreySpacer />
      <ShownRow label="退费金额" text={yuan(record.refundAmount)} last />
      <GreySpacer />
      <DynamicForm>
        <Textarea
          id="Textarea"
          label="退费原因"
          count={180}
          placeholder="请输入"
          initialValue={record.reason}
          onChange={(reason) => onChange?.({ ...record, reason } as RefundValue)}
        />
      </DynamicForm>
    </>
  );
}

/** A refund that another screen has put together; whoever asks for it adds the reason. */
export const RefundApprove = suite(RefundApproveView, () => true);
