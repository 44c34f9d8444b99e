import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { TransferClass } from '../api/TransferClass';
import { type TransferCard, TransferKind } from '../api/TransferRecord';
import type { SelectPeriodParams } from './SelectPeriodStore';
import { TransferClassStore } from './TransferClassStore';

jest.mock('../../../navigation/NavigationService', () => ({ navigate: jest.fn() }));

const said = jest.mocked(notice.text);

const card = (id: string, present: number) =>
  ({
    id,
    name: `课时卡${id}`,
    configPeriodCardId: `plan-${id}`,
    configPeriodCardVersion: 1,
    totalRollOut: 10,
    presentPeriods: [{ period: 5, present }],
  }) as TransferCard;

async function open(type: TransferKind) {
  const transferPeriodCards = [card('a', 1), card('b', 7)];
  jest.spyOn(TransferClass, 'getTransferDetail').mockResolvedValue({ configOrdersId: 'c1', configOrdersVersion: 2, transferPeriodCards });
  const store = new TransferClassStore({ type, id: 'o1', recordsId: 'o1', student: { name: '刘雨桐', studentId: 's1' } });
  await store.fetchData();
  return store;
}

const choose = (store: TransferClassStore, id: string, consumeUnit?: number) => {
  store.selectPeriod();
  const { SelectPeriod } = jest.mocked(navigate).mock.lastCall![1] as SelectPeriodParams;
  SelectPeriod({ id, version: 3, name: '口语', consumeUnit });
};

test('hours leave the chosen cards for one that can use them', async () => {
  const store = await open(TransferKind.order);
  store.selectPeriod();
  expect(said).toHaveBeenLastCalledWith('请先选择转出课时卡');
  expect(store.fault).toBe('请先选择转出课时卡');
  store.onCheckChange(true, 1);
  expect(store.fault).toBe('请输入转出课时');
  store.onStepperChange('5', 1);
  expect(store.fault).toBe('请先选择转入课时卡');
  choose(store, 'plan-b');
  expect(store.fault).toBe('转入课时卡不能和转出课时卡一致');
  choose(store, 'plan-c', 2);
  expect([store.fault, store.misfit]).toEqual([
    undefined,
    '课时卡a、课时卡b的转出课时不满足转入课时卡单次课消(2课时)的整倍数，请修改转出课时',
  ]);
  store.onStepperChange(6, 1);
  expect(store.misfit).toBeUndefined();
  expect(store.reqParams).toEqual({
    configOrdersId: 'c1',
    configOrdersVersion: 2,
    studentId: 's1',
    rollOutPeriodCard: [{ id: 'b', configPeriodCardId: 'plan-b', configPeriodCardVersion: 1, period: 6 }],
    rollInPeriodCard: { configPeriodCardId: 'plan-c', configPeriodCardVersion: 3, period: 6, presentPeriod: 1 },
  });
});

test('a stock-hours record is what its transfer is about', async () => {
  const store = await open(TransferKind.stock);
  expect(store.checkedCards).toHaveLength(2);
});
