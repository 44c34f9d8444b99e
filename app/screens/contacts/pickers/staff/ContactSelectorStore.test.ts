import { connectSandbox } from '../../../../../sandbox/inProcess';
import { notice } from '../../../../services/notices/notice';
import { ModalAlert } from '../../../../ui/dialogs/ModalAlert';
import { type ContactSelectorParams, ContactSelectorStore } from './ContactSelectorStore';

jest.mock('../../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn(({ onPress }) => onPress()) }));

const said = jest.mocked(notice.text);

const { signIn } = connectSandbox();

beforeAll(() => signIn(1));

async function open(params: Partial<ContactSelectorParams>) {
  const callback = jest.fn();
  const store = new ContactSelectorStore({ limitNum: 2, title: '是否确定选择', callback, ...params });
  await store.initData();
  return { store, callback };
}

/** u0005 works in two departments. */
const users = ['u0005', 'u0003', 'u0005'].map((userId) => ({ userId }));
const stranger = { userId: 'elsewhere', name: '高飞' };

test.each([
  [
    'several people',
    { users },
    [[expect.objectContaining({ userId: 'u0003' }), expect.objectContaining({ userId: 'u0005' })], '张晓慧、陈思雨'],
  ],
  ['one for a form', { limitNum: 1, isFormGoPage: true, value: 'u0003' }, ['u0003', '张晓慧']],
  ['several for a form', { isFormGoPage: true, value: ['u0005', 'u0003'] }, [['u0003', 'u0005'], '张晓慧、陈思雨']],
  ['somebody of another campus', { limitNum: 1, users: [stranger] }, [[expect.objectContaining(stranger)], '高飞']],
  [
    'somebody of another campus for a form',
    { isFormGoPage: true, value: ['u0003', 'elsewhere'], showStr: '张晓慧、高飞' },
    [['u0003', 'elsewhere'], '张晓慧、高飞'],
  ],
])('hands back %s, as given at the start', async (_, params, result) => {
  const { store, callback } = await open(params);
  store.onConfirm();
  expect(callback).toHaveBeenCalledWith(...result);
  expect(ModalAlert).toHaveBeenCalledTimes(result.length ? 1 : 0);
  jest.mocked(ModalAlert).mockClear();
});

test.each([
  [1, ['u0002', 'u0003', 'u0003'], ['u0003'], 0],
  [2, ['u0002', 'u0003', 'u0004', 'u0002', 'u0004'], ['u0003', 'u0004'], 1],
])('at most %i can be chosen', async (limitNum, taps, chosen, refusals) => {
  said.mockClear();
  const { store } = await open({ limitNum });
  taps.forEach(store.changeSelected);
  expect(store.selectedArr.map(({ userId }) => userId)).toEqual(chosen);
  expect(said).toHaveBeenCalledTimes(refusals);
});

test.each([
  ['晓慧', ['张晓慧']],
  ['ZXH', ['张晓慧']],
  ['zengxiangrui', []],
  ['luoyuhang', ['罗宇航']],
  ['', []],
])('a search for "%s" finds %j', async (text, names) => {
  const { store } = await open({});
  store.onFocus();
  store.setSearchString(text);
  expect(store.searchResultList.map(({ name }) => name)).toEqual(names);
});

test('whoever shares from another campus counts, stays when somebody is added, and can be taken out', async () => {
  const { store, callback } = await open({ users: [stranger] });
  store.changeSelected('u0003');
  store.changeSelected('u0002');
  expect(said).toHaveBeenCalledWith('联系人最多可以选择2人');
  store.removeSelected(['elsewhere']);
  store.changeSelected('u0002');
  store.onConfirm();
  expect(callback.mock.calls[0][1]).toBe('李明、张晓慧');
});

test('whoever was chosen before stays, though the limit is lower, until they are taken out by hand', async () => {
  const three = ['u0003', 'u0004', 'u0005'];
  const { store, callback } = await open({ users: three.map((userId) => ({ userId })) });
  store.onConfirm();
  expect(callback.mock.calls[0][0]).toHaveLength(3);
  store.changeSelected('u0002');
  store.changeSelected('u0004');
  store.changeSelected('u0002');
  expect([...store.selectedArr.map(({ userId }) => userId)]).toEqual(['u0003', 'u0005']);
  store.changeSelected('u0004');
  expect(store.count).toBe(3);
});
