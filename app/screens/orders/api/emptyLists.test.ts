import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { CommodityApi } from './CommodityApi';
import { PeriodCardApi } from './PeriodCardApi';
import { RefundApi } from './RefundApi';
import { TransferClass } from './TransferClass';

const { world, signIn } = connectSandbox();

test.each<[string, () => Promise<unknown[]>]>([
  ['products for a grade', () => CommodityApi.getPeriodList('s1', 'grade3')],
  ['hours on a card', () => PeriodCardApi.getLibraryPeriodCardList('c1')],
  ['refunds of an order', () => RefundApi.getOrderRefundRecord('o1')],
  ['refunds of a card', () => RefundApi.getPeriodRefundRecord('c1')],
  ['transfers', () => TransferClass.getTransferList({ id: 'o1', type: 1 })],
  ['cards that can receive hours', () => TransferClass.getCardConfiguration('p1')],
])('where there are no %s the platform can answer with nothing', async (_, load) => {
  await signIn(11);
  control(world).failures.push({ path: 'api', status: 200, body: null, times: 1 });
  expect(await load()).toEqual([]);
});
