import { AxiosError, type AxiosResponse } from 'axios';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { ReplyLost } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { Drb } from '../api';
import type { PriceBatch } from '../records';
import { AddInboundStore } from './AddInboundStore';
import { AddInventoryStore } from './AddInventoryStore';
import { AddOutboundStore } from './AddOutboundStore';
import type { EntryStore } from './EntryStore';

jest.mock('../../../navigation/NavigationService', () => ({ screenInFront: () => ({ goBack: () => {} }) }));

const goods = (id: string) => ({ id, name: id, sortId: `${id}-sort`, sortName: '文具', unit: '块' });
const { signIn } = connectSandbox();
const KEEPER = 14;

beforeAll(() => signIn(KEEPER, 't1-o-2'));

const settle = () => new Promise((resolve) => setTimeout(resolve));

const fields = 'itemId unitPrice count totalPrice stockNumber paperCount realCount surplusCount surplusPrice createdAt userId'.split(' ');

function fill<Store extends EntryStore>(store: Store, values: Record<string, unknown>) {
  const { form } = store;
  for (const id of fields) form.bindField(id, { rules: [] });
  form.setFieldsValue(values);
  return { store, form, pick: (id: string) => store.onGoodsPicked(id, id, [goods(id)]) };
}

const prices = (batches: PriceBatch[]) => jest.spyOn(Drb, 'outboundGoodsPrice').mockResolvedValue(batches);

afterEach(() => jest.restoreAllMocks());

test.each([
  ['12.345', 3, '37.02', 1234],
  ['0.29', 3, '0.87', 29],
  ['12.', 2, '24', 1200],
  ['1234567', 2, '1999998', 99999900],
  ['.5', 2, '0', undefined],
  ['1,5', 2, '0', undefined],
])('a price typed as %s for %d pieces comes to %s', async (price, count, total, fen) => {
  const add = jest.spyOn(Drb, 'addInbound').mockResolvedValue(undefined);
  const { store, form, pick } = fill(new AddInboundStore(), { count });
  pick('pen');
  store.setPrice(price);
  form.enter('unitPrice', price);
  expect(form.getFieldValue('totalPrice')).toBe(total);
  if (!fen) return;
  await store.submit();
  // A price that was put right is shown first.
  if (!add.mock.calls.length) await store.submit();
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ itemSortId: 'pen-sort', unitPrice: fen, totalPrice: fen * count }));
});

test('a price is put right as it stands half a second later, not as it was typed first', () => {
  jest.useFakeTimers();
  const { store, form } = fill(new AddInboundStore(), { count: 1 });
  const type = (price: string) => {
    store.setPrice(price);
    form.enter('unitPrice', price);
  };
  type('12.345');
  jest.advanceTimersByTime(400);
  type('7');
  jest.advanceTimersByTime(600);
  expect(form.getFieldValue('unitPrice')).toBe('7');
  type('12.001');
  jest.advanceTimersByTime(600);
  expect(form.getFieldValue('unitPrice')).toBe('12');
  jest.useRealTimers();
});

test('a price or a number that is none stays as it was typed, for the rows to refuse; nothing is put right after the form was left', async () => {
  const { store, form } = fill(new AddInboundStore(), { count: '2a' });
  // No item is chosen.
  form.bindField('itemId', { rules: [{ required: true }] });
  for (const price of ['', 'abc', '-3.555']) {
    form.enter('unitPrice', price);
    await store.submit();
    expect(form.getFieldsValue()).toMatchObject({ unitPrice: price, count: '2a' });
  }
  jest.useFakeTimers();
  store.setPrice('12.345');
  for (const id of fields) form.releaseField(id);
  jest.advanceTimersByTime(600);
  jest.useRealTimers();
});

test('only the prices of the chosen item are offered', async () => {
  const replies = new Map<string, (batches: PriceBatch[]) => void>();
  jest.spyOn(Drb, 'outboundGoodsPrice').mockImplementation((id) => new Promise((resolve) => replies.set(id, resolve)));
  const { store, form, pick } = fill(new AddOutboundStore(), {});
  pick('pen');
  replies.get('pen')!([{ price: 29, count: 5 }]);
  await settle();
  store.setPrice([29]);
  form.enter('unitPrice', [29]);
  expect(store.stockNumber).toBe(5);
  pick('paper');
  pick('glue');
  replies.get('glue')!([{ price: 400, count: 1 }]);
  await settle();
  replies.get('paper')!([{ price: 100, count: 9 }]);
  await settle();
  expect(store.batches.options).toEqual([{ label: '4', value: 400 }]);
  expect(form.getFieldsValue()).toMatchObject({ unitPrice: undefined, stockNumber: '', count: 1, totalPrice: '' });
});

test('whoever was refused sees what is left; without an answer the form stays as it is', async () => {
  prices([{ price: 29, count: 5 }]);
  const add = jest.spyOn(Drb, 'addOutbound');
  const { store, form, pick } = fill(new AddOutboundStore(), {});
  pick('pen');
  await settle();
  store.setPrice([29]);
  form.setFieldsValue({ unitPrice: [29], count: 4 });
  prices([{ price: 29, count: 2 }]);
  const answer = (status: number, data?: object) =>
    new AxiosError(String(status), undefined, undefined, undefined, { status, data } as AxiosResponse);
  for (const unknown of [new AxiosError('Network Error'), answer(502)]) {
    add.mockRejectedValue(unknown);
    await store.submit();
    expect(form.getFieldsValue()).toMatchObject({ stockNumber: '5', count: 4 });
  }
  add.mockRejectedValue(answer(400, { code: 1, message: '库存不足' }));
  await store.submit();
  expect(form.getFieldsValue()).toMatchObject({ stockNumber: '2', count: 2, totalPrice: '0.58' });
});

test('a batch that is used up is not handed out', async () => {
  prices([{ price: 0, count: 0 }]);
  const { store, form, pick } = fill(new AddOutboundStore(), {});
  pick('pen');
  await settle();
  store.setPrice([0]);
  form.enter('unitPrice', [0]);
  const add = jest.spyOn(Drb, 'addOutbound');
  await store.submit();
  expect(add).not.toHaveBeenCalled();
});

test('what was counted is held against the chosen batch', async () => {
  prices([
    { price: 29, count: 10 },
    { price: 1250, count: 17 },
  ]);
  const add = jest.spyOn(Drb, 'addInventory').mockResolvedValue(undefined);
  const { store, form, pick } = fill(new AddInventoryStore(), {});
  pick('pen');
  await settle();
  const shown = () => ['paperCount', 'surplusCount', 'surplusPrice'].map((id) => form.getFieldValue(id));
  store.setRealCount('8');
  form.enter('realCount', '8');
  expect(shown()).toEqual(['', '', '']);
  store.setPrice([29]);
  form.enter('unitPrice', [29]);
  expect(shown()).toEqual(['10', '-2', '-0.58']);
  await store.submit();
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ unitPrice: 29, paperCount: 10, surplusCount: -2, surplusPrice: -58 }));
  store.setPrice([1250]);
  expect(shown()).toEqual(['17', '-9', '-112.50']);
  store.setRealCount('');
  expect(shown()).toEqual(['17', '0', '0']);
});

test('a check is not sent with a book count that a colleague has changed meanwhile; the next one is', async () => {
  prices([{ price: 29, count: 10 }]);
  const add = jest.spyOn(Drb, 'addInventory').mockResolvedValue(undefined);
  const { store, form, pick } = fill(new AddInventoryStore(), {});
  pick('pen');
  await settle();
  store.setPrice([29]);
  form.setFieldsValue({ unitPrice: [29], realCount: '8' });
  prices([{ price: 29, count: 9 }]);
  await store.submit();
  expect(add).not.toHaveBeenCalled();
  expect(form.getFieldsValue()).toMatchObject({ paperCount: '9', surplusCount: '-1', surplusPrice: '-0.29' });
  await store.submit();
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ paperCount: 9, realCount: 8, surplusCount: -1 }));
});

test('whoever types more than is left reads what is booked before it is', async () => {
  prices([{ price: 29, count: 59 }]);
  const add = jest.spyOn(Drb, 'addOutbound').mockResolvedValue(undefined);
  const { store, form, pick } = fill(new AddOutboundStore(), {});
  pick('pen');
  await settle();
  store.setPrice([29]);
  form.enter('unitPrice', [29]);
  form.enter('count', 100);
  await store.submit();
  expect(add).not.toHaveBeenCalled();
  expect(notice.text).toHaveBeenLastCalledWith('库存只有59，出库物品数量已改为59，请核对后再提交');
  await store.submit();
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ count: 59, totalPrice: 1711 }));
});

test('after a lost reply one campus is asked about the slip, another one is not', async () => {
  const add = jest.spyOn(Drb, 'addInbound').mockRejectedValueOnce(new ReplyLost()).mockResolvedValue(undefined);
  const { store, pick } = fill(new AddInboundStore(), { unitPrice: '1', count: 1 });
  pick('ink');
  await store.submit();
  await StorageHelper.set('orgId', 't1-o-3');
  await store.submit();
  expect(add).toHaveBeenCalledTimes(2);
  await StorageHelper.set('orgId', 't1-o-2');
  void store.submit();
  await settle();
  expect(add).toHaveBeenCalledTimes(2);
});
