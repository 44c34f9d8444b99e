import { Modal } from '@ant-design/react-native';
import { breakLink, connectSandbox } from '../../../../sandbox/inProcess';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { SectionType } from '../api/Commodity';
import { ConfirmOrderStore } from './ConfirmOrderStore';

const { signIn, world } = connectSandbox();
const { offers, orders, students } = world.school;

beforeAll(async () => {
  await signIn(11);
  await StorageHelper.set('orgId', 't1-o-2');
});

async function open() {
  const student = students.find(({ owner, grade }) => owner === 'u0011' && grade === 'grade3')!;
  const offer = offers.find(({ name }) => name === '英语一对一')!;
  const [{ id, name, version }] = offer.cards;
  const line = { id, name, version, periodHours: 24, price: 14880, bonus: 3, personMin: 1, personMax: 1 };
  const { prices, presentPeriods } = offer;
  const order = { id: offer.id, name: offer.name, version: offer.version, type: SectionType.period, prices, presentPeriods };
  const totals = { periodHours: 24, bonus: 3, price: 357120, updateIndex: 2 };
  const store = new ConfirmOrderStore({
    id: student.id,
    grade: student.grade,
    name: student.name,
    orderInfo: [{ ...order, ...totals, children: [line] }],
  });
  await store.fetchCoupon();
  return store;
}

test('orders whose reply got lost are sent again only when the user says so, also from a page that was opened anew', async () => {
  const count = orders.length;
  breakLink('commodity/orders', 'after');
  expect(await (await open()).makeOrder()).toBeNull();
  expect(orders.slice(count)).toMatchObject([{ ordersName: '英语一对一', amount: 357120, discount: 42854 }]);
  const asked = jest.spyOn(Modal, 'alert').mockReturnValue(1);
  const store = await open();
  const tryAgain = (way: string) => {
    const sending = store.makeOrder();
    (asked.mock.lastCall![2] as { text: string; onPress: () => void }[]).find(({ text }) => text === way)!.onPress();
    return sending;
  };
  expect(await tryAgain('取消')).toBeNull();
  // The price has changed since. That none was made this time says nothing about the first one.
  offers.find(({ name }) => name === '英语一对一')!.version += 1;
  expect(await tryAgain('再次提交')).toMatchObject({ succeed: false });
  expect(await tryAgain('取消')).toBeNull();
  expect(asked).toHaveBeenCalledTimes(3);
  expect(orders).toHaveLength(count + 1);
});
