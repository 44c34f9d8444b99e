import { navigate } from '../../../navigation/NavigationService';
import { FormApi } from '../../../services/approvals/FormApi';
import { notice } from '../../../services/notices/notice';
import { PeriodType } from '../../../services/orders/PeriodCardRecord';
import type { RefundApplyInfo, RefundPeriodCard } from '../api/RefundRecord';
import { RefundApplyStore } from './RefundApplyStore';
import { cardRefund, orderRefund, type RefundKind } from './refundKinds';

jest.mock('../../../navigation/NavigationService', () => ({
  navigate: jest.fn(),
  screenInFront: () => ({ isInFront: () => true }),
}));

const said = jest.mocked(notice.text);

/** The platform leaves out the hours of which a card has none. */
const card = (id: string, change: Partial<RefundPeriodCard> = {}) =>
  ({
    id,
    sn: `KS-${id}`,
    subject: '英语',
    periodType: PeriodType.PeriodType1V1,
    normalPeriod: 20,
    residueBuyPeriod: 21,
    buyPeriod: 30,
    rolledOut: 4,
    consumeUnit: 2,
    presentPeriods: [
      { period: 10, present: 1 },
      { period: 20, present: 3 },
    ],
    ...change,
  }) as RefundPeriodCard;

const open = async (kind: RefundKind, ...periodList: RefundPeriodCard[]) => {
  const info = {
    currentBuyPeriod: 30,
    currentPayable: 54000,
    periodPrice: [
      { periodMin: 1, periodMax: 19, price: 2000 },
      { periodMin: 20, periodMax: 99, price: 1800 },
    ],
    periodList,
  } as RefundApplyInfo;
  const getApplyInfo = async () => info;
  const store = new RefundApplyStore({ ...kind, getApplyInfo }, { id: 'o1', orderSn: 'DD1', student: { name: '刘雨桐', owner: '徐丽娜' } });
  await store.fetchData();
  return store;
};

const filled = { templateId: 'form-refund', formValue: [{ id: 'reason', value: '搬家', componentName: 'Textarea' }], tasks: [] };

test('a form is filled in for certain hours; for others it opens again with what was typed', async () => {
  jest.spyOn(FormApi, 'getTemplates').mockResolvedValue([{ id: 'form-refund', name: '退费申请' }]);
  const store = await open(orderRefund, card('a'), card('b'));
  expect([store.refundMoneyAmount, store.fault]).toEqual([0, '请填写退费申请单']);
  store.onFillRefundApply();
  expect(said).toHaveBeenLastCalledWith('请先选择需要退费的课时卡');

  store.onCheckChange(true, 0);
  store.emitPeriod(11, 0, true);
  expect(said).toHaveBeenLastCalledWith('所填课时必须为2的整数倍');
  const submitted = () => jest.mocked(navigate).mock.lastCall![1] as any;
  store.onFillRefundApply();
  await new Promise(process.nextTick);
  expect(submitted()).toMatchObject({
    formId: 'form-refund',
    recordId: 'o1',
    parentId: 'MyOrders',
    refundApproveValue: { refundPeriod: 12, refundAmount: 18000, refundPeriodCardList: [{ id: 'KS-a', name: '英语', period: 12 }] },
  });
  submitted().callBack(filled);
  expect(store.fault).toBeUndefined();
  expect(store.reqParams.periodCardList).toEqual([expect.objectContaining({ period: 12, residuePeriod: 9, presentPeriod: 1 })]);

  store.onStepperChange('10', 0);
  expect(store.fault).toBe('请填写退费申请单');
  store.onFillRefundApply();
  await new Promise(process.nextTick);
  expect(submitted()).toMatchObject({ fillData: { formValue: filled.formValue }, refundApproveValue: { refundPeriod: 10 } });
  submitted().callBack(filled);
  store.onCheckChange(true, 1);
  submitted().callBack(filled);
  expect(store.fault).toBe('请输入退费课时');
});

test('of a card only the one that is shown counts, and a class goes back whole', async () => {
  const store = await open(cardRefund, card('a', { periodType: PeriodType.PeriodTypeClass }), card('b'));
  expect([store.totalRefundCount, store.checkedCards.length, store.isBegun]).toEqual([20, 1, false]);
});

test('what was entered stays when the page loads again, until the hours are others', async () => {
  let hours = 20;
  const getApplyInfo = async () => ({ currentBuyPeriod: 30, periodList: [card('a', { normalPeriod: hours })] }) as RefundApplyInfo;
  const store = new RefundApplyStore({ ...orderRefund, getApplyInfo }, { id: 'o1', student: { name: '刘雨桐' } });
  await store.fetchData();
  store.onCheckChange(true, 0);
  store.emitPeriod(12, 0, true);
  await store.fetchData();
  expect(store.totalRefundCount).toBe(12);
  hours = 8;
  await store.fetchData();
  expect([store.totalRefundCount, store.cards[0].normalPeriod]).toEqual([0, 8]);
});
